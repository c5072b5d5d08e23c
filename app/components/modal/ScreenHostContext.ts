import { createContext } from "react"
import { createOpenCount } from "@/utils/createOpenCount"

/** The overlay host of the enclosing screen; its name is empty outside any screen. */
export const createScreenHost = (tooltipHostName: string) => ({
  tooltipHostName,
  /** The sheets in the host, which cover the screen. */
  sheets: createOpenCount(),
})

export const ScreenHostContext = createContext(createScreenHost(""))
