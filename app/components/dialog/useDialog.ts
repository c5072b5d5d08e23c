import { useContext } from "react"
import type { DialogConfiguration } from "./DialogConfiguration"
import { GlobalDialogContext } from "./GlobalDialogContext"

/** Gives a function that opens the global dialog, or closes it when there is no configuration. */
export const useDialog = (configuration?: DialogConfiguration) => {
  const setConfiguration = useContext(GlobalDialogContext)
  return () => setConfiguration(configuration)
}
