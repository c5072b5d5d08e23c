import { useNavigation } from "@react-navigation/native"
import { useEffect } from "react"
import { observer } from "mobx-react-lite"
import { Alert, Box, Button, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { BackButton, OnboardingScreen } from "@/modules/ModulesIndex"
import { useResetPasswordForm } from "./useResetPasswordForm"

/** Has a mail sent with a link to a new password. */
export const ResetPassword = observer(() => {
  const navigation = useNavigation()
  const rootStore = useStores()
  const { resetPasswordStatus, resetPasswordErrorMessage } = rootStore.authService
  const { ResetPasswordForm, submit } = useResetPasswordForm()

  useEffect(() => {
    // What was drawn may still tell of a mail from before, which the form has just forgotten.
    if (rootStore.authService.resetPasswordStatus === "done") navigation.navigate("resetPasswordPending")
  }, [navigation, rootStore, resetPasswordStatus])
  // The next visit asks for another mail, and knows nothing of an address that was wrong.
  useEffect(() => () => rootStore.authService.resetResetPasswordStatus(), [rootStore])

  return (
    <OnboardingScreen>
      <BackButton onPress={navigation.goBack} />
      <Box gap="contentMarginMd">
        <Alert status={resetPasswordStatus} textOnError={resetPasswordErrorMessage} />
        <Text role="heading" tx="onboarding.reset-password.title" variant="titleMd" color="textPrimary" />
        <Text tx="onboarding.reset-password.instructions" variant="bodyMd" color="textPrimary" />
        <ResetPasswordForm />
        <Button tx="button.next" loading={resetPasswordStatus === "pending"} onPress={() => void submit()} />
      </Box>
    </OnboardingScreen>
  )
})
