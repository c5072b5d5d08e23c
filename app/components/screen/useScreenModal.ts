import { useContext } from "react"
import { ScreenHostContext } from "@/components/modal/ScreenHostContext"

/** The name of the enclosing screen's overlay host. */
export const useScreenModal = () => useContext(ScreenHostContext)
