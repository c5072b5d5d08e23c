/*
 * Installs the production channel as soon as it is imported.
 */
import { installChannel } from "@/config/installChannel"

installChannel("production")
