/*
 * Asks the user to verify the account, or to cancel the signup. The cancel button only opens a
 * sheet by local state, and the sheet's success leads to the landing page. The two hooks give
 * nothing to the layout and run beside it for as long as the screen is mounted.
 */
import { observer } from "mobx-react-lite"
import { useState } from "react"
import { ScrollView, StyleSheet } from "react-native"
import { DetailHeader, ErrorToaster, Screen } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { spacing } from "@/theme/ThemeIndex"
import { useGoToLandingPage } from "../onboarding/useGoToLandingPage"
import { useMissingRole } from "../onboarding/useMissingRole"
import { CancelSignupSheet } from "../onboarding/verify-account/CancelSignupSheet"
import { useVerificationCheck } from "../onboarding/verify-account/useVerificationCheck"
import { VerifyAccountButtons } from "../onboarding/verify-account/VerifyAccountButtons"
import { VerifyAccountCopy } from "../onboarding/verify-account/VerifyAccountCopy"

/** For those who have signed up, and return without a verified address. */
export const VerifyAccountScreen = observer(() => {
  // The error message is read from the store while rendering, so the observer is what makes a new
  // one appear.
  const { authService } = useStores()
  const goToLandingPage = useGoToLandingPage()
  // The sheet is mounted only while this is true. An error that comes meanwhile is held back, not
  // dropped: if it is still in the store when the sheet closes, the toaster shows it then.
  const [isCancelling, setIsCancelling] = useState(false)
  useVerificationCheck()
  useMissingRole()

  return (
    <Screen>
      <DetailHeader headerTx="onboarding.verify-account.title" />
      <ScrollView contentContainerStyle={styles.body}>
        <VerifyAccountCopy />
        <VerifyAccountButtons gap="xl" onCancel={() => setIsCancelling(true)} />
      </ScrollView>
      {isCancelling && (
        <CancelSignupSheet onDismiss={() => setIsCancelling(false)} onSuccess={goToLandingPage} />
      )}
      <ErrorToaster
        // It would lie over the sheet's buttons.
        errorMessage={isCancelling ? undefined : authService.verifyEmailErrorMessage}
        onDismiss={authService.resetVerifyEmailError}
      />
    </Screen>
  )
})

const styles = StyleSheet.create({
  body: { paddingTop: spacing.contentMarginMd, paddingHorizontal: spacing.screenPadding },
})
