import { createContext } from "react"
import type { MenuConfiguration } from "./MenuConfiguration"

/** Sets what the global menu shows. Outside its provider nothing happens. */
export const MenuContext = createContext<(configuration?: MenuConfiguration) => void>(() => {})
