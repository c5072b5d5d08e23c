/*
 * Draws a toast for five seconds when the shared save status is "done". Dismissing it resets the
 * status, so that a later save can bring it up again.
 */
import { useEffect } from "react"
import { observer } from "mobx-react-lite"
import { Toaster } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { Time } from "@/utils/Time"

export const FoodPrefsSuccessFeedback = observer(() => {
  const { updateFoodPrefsStatus, resetFoodPrefsStatus } = useStores().accountService

  // An earlier checkout may have been left before its save was through.
  useEffect(resetFoodPrefsStatus, [resetFoodPrefsStatus])

  // A failure isn't told here, as the dialog shows it.
  if (updateFoodPrefsStatus !== "done") return null
  return (
    <Toaster
      tx="ticket-cart.food-preferences.dialog.success-message"
      timeout={5 * Time.SECOND}
      onDismiss={resetFoodPrefsStatus}
    />
  )
})
