import { createContext } from "react"

/** The name of the overlay host of the enclosing screen; empty outside any screen. */
export const ScreenHostContext = createContext({ tooltipHostName: "" })
