import { createContext } from "react"
import type { DialogConfiguration } from "./DialogConfiguration"

/** Sets what the global dialog shows. Outside its provider nothing happens. */
export const GlobalDialogContext = createContext<(configuration?: DialogConfiguration) => void>(() => {})
