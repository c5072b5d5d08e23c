import { useDialog } from "./useDialog"

/** Gives a function that follows the saving of a change, and says so wherever the user is by then if it is refused. */
export const useRefusalDialog = () => {
  const tellRefusal = useDialog({
    titleTx: "error.generic",
    showCancelButton: false,
    buttons: [{ tx: "button.got-it" }],
  })
  return async (saving?: Promise<boolean | undefined>) => {
    if ((await saving) === false) tellRefusal()
  }
}
