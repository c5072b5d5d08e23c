import { Keyboard } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { FormProvider } from "react-hook-form"
import { observer } from "mobx-react-lite"
import { Button, Dialog, FormField, Text, Toaster } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useFoodPrefsForm } from "./useFoodPrefsForm"

export const FoodPrefsDialog = observer(({ onDismiss }: { onDismiss: () => void }) => {
  const { updateFoodPrefsStatus, resetFoodPrefsStatus } = useStores().accountService
  const { form, save } = useFoodPrefsForm(onDismiss)
  const { bottom } = useSafeAreaInsets()
  const hasFailed = updateFoodPrefsStatus === "error"

  const cancel = () => {
    if (hasFailed) resetFoodPrefsStatus()
    onDismiss()
  }

  return (
    <FormProvider {...form}>
      <Dialog
        avoidKeyboard
        aria-label={translate("ticket-cart.food-preferences.dialog.title")}
        gap="contentMarginMd"
        onDismiss={cancel}
      >
        <Text
          role="heading"
          tx="ticket-cart.food-preferences.dialog.title"
          variant="bodyLgBold"
          textAlign="center"
        />
        <Text tx="ticket-cart.food-preferences.dialog.instructions" textAlign="center" />
        <FormField
          name="foodPreferences"
          labelTx="textfield-label.food-preferences"
          helperTx="textfield-placeholder.food-preferences"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
        />
        <Button
          tx={
            hasFailed
              ? "button.retry"
              : "ticket-cart.food-preferences.dialog.submit-food-preferences:button-text"
          }
          loading={updateFoodPrefsStatus === "pending"}
          disabled={!form.formState.isDirty}
          onPress={() => void save()}
        />
        <Button tx="button.cancel" variant="tertiary" onPress={cancel} />
      </Dialog>
      {hasFailed && (
        <Toaster variant="alert" tx="error.generic:one-line" modalHost="root" bottomInset={bottom} />
      )}
    </FormProvider>
  )
})
