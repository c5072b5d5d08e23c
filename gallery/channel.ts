import { installChannel } from "@/config/installChannel"

installChannel("development")
