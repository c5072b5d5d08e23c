/*
 * Asks for the food preferences in a dialog and saves them through useFoodPrefsForm, which calls
 * onDismiss when a save is done and the dialog is still there. A failed save leaves the dialog
 * open with its text, ready to be sent again.
 */
import { Keyboard } from "react-native"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { FormDialog, FormField } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useFoodPrefsForm } from "./useFoodPrefsForm"

export const FoodPrefsDialog = observer(({ onDismiss }: { onDismiss: () => void }) => {
  const { updateFoodPrefsStatus, resetFoodPrefsStatus } = useStores().accountService
  // isSaving belongs to this dialog alone, while the status above is shared: a dialog opened
  // during an earlier save doesn't start out loading.
  const { form, isSaving, save } = useFoodPrefsForm(onDismiss)
  const hasFailed = updateFoodPrefsStatus === "error"

  const cancel = () => {
    // Resets a failure only, so that a save still running keeps its status.
    if (hasFailed) resetFoodPrefsStatus()
    onDismiss()
  }

  return (
    <FormProvider {...form}>
      <FormDialog
        titleTx="ticket-cart.food-preferences.dialog.title"
        messageTx="ticket-cart.food-preferences.dialog.instructions"
        submitButton={{
          tx: "ticket-cart.food-preferences.dialog.submit-food-preferences:button-text",
          loading: isSaving,
          disabled: !form.formState.isDirty,
          onPress: () => void save(),
        }}
        hasFailed={hasFailed}
        onCancel={cancel}
      >
        <FormField
          name="foodPreferences"
          labelTx="textfield-label.food-preferences"
          helperTx="textfield-placeholder.food-preferences"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
        />
      </FormDialog>
    </FormProvider>
  )
})
