/*
 * Asks for confirmation and then deletes the new account. Both the keep button and a successful
 * deletion close the sheet through its ref, and `onClose` reports this to the parent as
 * `onDismiss`. A failed deletion leaves the sheet open with an error, so the user can confirm
 * again.
 */
import { observer } from "mobx-react-lite"
import { useRef, useState } from "react"
import { Alert, Box, Button, Icon, Sheet, type SheetMethods, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/**
 * `onDismiss` belongs to the closing of the sheet, whatever the reason; `onSuccess` follows a
 * deletion alone.
 */
type CancelSignupSheetProps = { onDismiss: () => void; onSuccess?: () => void }

/** Deletes the account that was just created. While the server still has it, the user stays here. */
export const CancelSignupSheet = observer(({ onDismiss, onSuccess }: CancelSignupSheetProps) => {
  const rootStore = useStores()
  const sheet = useRef<SheetMethods>(null)
  const [hasFailed, setHasFailed] = useState(false)

  // The steps depend on their order: the account is loaded if needed, then deleted, and the
  // sign-in state is cleared last. Clearing it before the server has answered would leave a user
  // whose deletion failed without the session.
  const cancelSignUp = async () => {
    const { accountService } = rootStore
    // Takes the error of an earlier try away while the new one runs.
    setHasFailed(false)
    // Its load may have failed, or still be on its way.
    if (!accountService.hasAccount) await accountService.getAccount()
    // The stores are reset once the account is gone, and the answer with them.
    if ((await accountService.deleteAccount()) === false) return setHasFailed(true)
    sheet.current?.close()
    // Read from `rootStore` after the deletion, not taken beforehand like `accountService`.
    rootStore.authService.resetAuthState()
    onSuccess?.()
  }
  return (
    <Sheet
      aria-label={translate("onboarding.verify-account.cancel-signup.instructions")}
      ref={sheet}
      safeBottom
      onClose={onDismiss}
    >
      {() => (
        <Box paddingHorizontal="screenPadding" paddingBottom="containerPaddingMd" gap="contentMarginSm">
          <Alert status={hasFailed ? "error" : "idle"} txOnError="error.generic" />
          <Box flexDirection="row" alignItems="center" gap="contentMarginSm">
            <Icon name="exclamation-triangle" size={55} color="iconAlert" />
            <Text
              role="heading"
              tx="onboarding.verify-account.cancel-signup.instructions"
              variant="bodyLgBold"
              color="textPrimary"
              flex={1}
            />
          </Box>
          <Button
            tx="onboarding.verify-account.cancel-signup.cancel:button-text"
            onPress={() => sheet.current?.close()}
          />
          <Button
            tx="onboarding.verify-account.cancel-signup.confirm:button-text"
            variant="destructive"
            loading={rootStore.accountService.deleteAccountStatus === "pending"}
            onPress={() => void cancelSignUp()}
          />
        </Box>
      )}
    </Sheet>
  )
})
