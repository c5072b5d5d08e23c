import { useContext } from "react"
import type { MenuConfiguration } from "./MenuConfiguration"
import { MenuContext } from "./MenuContext"

/** Gives a function that opens the global menu, or closes it when there is no configuration. */
export const useMenu = (configuration?: MenuConfiguration) => {
  const setConfiguration = useContext(MenuContext)
  return () => setConfiguration(configuration)
}
