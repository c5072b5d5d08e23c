import { action, observable, when } from "mobx"
import { observer } from "mobx-react-lite"
import { type PropsWithChildren, useEffect, useState } from "react"
import type { DialogConfiguration } from "@/components/dialog/DialogConfiguration"
import { GlobalDialogContext } from "@/components/dialog/GlobalDialogContext"
import { useStoreReaction } from "@/hooks/start/useStoreReaction"
import { openChanges } from "@/models/helpers/openChanges"
import { GlobalDialog } from "./GlobalDialog"

const createOpenDialog = () => {
  const held = observable.box<DialogConfiguration | undefined>(undefined, { deep: false })
  return {
    get: () => held.get(),
    set: action((configuration?: DialogConfiguration) => {
      held.set(configuration)
      // A restart of the app would take it away unread.
      if (configuration) openChanges.add(when(() => held.get() !== configuration))
    }),
  }
}

/** Holds the one dialog that every screen can open. */
export const GlobalDialogProvider = observer(({ children }: PropsWithChildren) => {
  const [dialog] = useState(createOpenDialog)
  const configuration = dialog.get()

  // A button may open the next dialog: only the one that it belongs to closes.
  const close = () => {
    if (dialog.get() === configuration) dialog.set()
  }
  useEffect(() => () => dialog.set(), [dialog])

  // Whoever has signed out may still read it, but its buttons lead to what was theirs. The next user doesn't see it.
  useStoreReaction(
    ({ authService }) => authService.userId,
    (userId) => {
      const left = userId === undefined ? dialog.get() : undefined
      dialog.set(left && { ...left, showCancelButton: false, buttons: [{ tx: "button.got-it" }] })
    },
  )

  return (
    <GlobalDialogContext.Provider value={dialog.set}>
      {children}
      {configuration && <GlobalDialog configuration={configuration} onClose={close} />}
    </GlobalDialogContext.Provider>
  )
})
