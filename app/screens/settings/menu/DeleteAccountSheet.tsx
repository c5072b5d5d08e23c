/*
 * Shows a sheet that warns about deleting the account, and a system dialog that has to be
 * confirmed before anything happens. The sheet's delete button only opens the dialog, and
 * onConfirm runs from the dialog's destructive choice alone. Either answer in the dialog closes
 * the sheet as well. The deletion is the parent's work; this component just reads its status from
 * the account service, for the button's loading state.
 */
import { useRef } from "react"
import { observer } from "mobx-react-lite"
import { Box, Button, Icon, Sheet, type SheetMethods, Text } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { systemAlert } from "@/platform/systemAlert/systemAlert"

type DeleteAccountSheetProps = { onDismiss: () => void; onConfirm: () => void }

/** Asks twice: nothing brings an account back. */
export const DeleteAccountSheet = observer(({ onDismiss, onConfirm }: DeleteAccountSheetProps) => {
  const { accountService } = useStores()
  const sheet = useRef<SheetMethods>(null)
  // onDismiss is called from the sheet's onClose, not from here. Without a mounted sheet this does
  // nothing.
  const close = () => sheet.current?.close()

  const askAgain = () =>
    systemAlert(
      translate("settings.delete-account.confirm-dialog.heading"),
      translate("settings.delete-account.confirm-dialog.body"),
      [
        { text: translate("button.cancel"), isCancel: true, isPreferred: true, onPress: close },
        {
          text: translate("settings.delete-account.confirm-dialog.confirm-delete:button-text"),
          isDestructive: true,
          onPress: () => {
            // Closing comes first, so that the sheet doesn't wait for the deletion that onConfirm
            // starts.
            close()
            onConfirm()
          },
        },
      ],
    )
  return (
    <Sheet
      aria-label={translate("settings.delete-account.callout-text")}
      ref={sheet}
      safeBottom
      onClose={onDismiss}
    >
      {() => (
        <Box paddingHorizontal="screenPadding" paddingBottom="containerPaddingMd" gap="contentMarginSm">
          <Box flexDirection="row" alignItems="center" gap="contentMarginSm">
            <Icon name="exclamation-triangle" size={55} color="iconAlert" />
            <Text
              role="heading"
              tx="settings.delete-account.callout-text"
              variant="bodyLgBold"
              color="textPrimary"
              flex={1}
            />
          </Box>
          <Button tx="settings.delete-account.cancel:button-text" onPress={close} />
          <Button
            tx="settings.delete-account.button-text"
            variant="destructive"
            loading={accountService.deleteAccountStatus === "pending"}
            onPress={askAgain}
          />
        </Box>
      )}
    </Sheet>
  )
})
