/*
 * Draws one dialog from its configuration and keeps no state, so it stays on screen until
 * `onClose` makes its owner remove it. An answer and a dismissal are separate ways out, and both
 * end in `onClose`.
 */
import { Box } from "@/components/box/Box"
import { Button } from "@/components/button/Button"
import { Dialog } from "@/components/dialog/Dialog"
import type { DialogConfiguration } from "@/components/dialog/DialogConfiguration"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"

type GlobalDialogProps = { configuration: DialogConfiguration; onClose: () => void }

export const GlobalDialog = ({ configuration, onClose }: GlobalDialogProps) => {
  // What is left in `card` goes to Dialog. `onDismiss` is taken out, as it must run through
  // `dismiss` below to close the dialog too.
  const {
    title,
    titleTx,
    titleTxOptions,
    message,
    messageTx,
    messageTxOptions,
    buttons = [],
    showCancelButton = true,
    onDismiss,
    ...card
  } = configuration

  const dismiss = () => {
    onDismiss?.()
    onClose()
  }

  return (
    <Dialog
      aria-label={titleTx ? translate(titleTx, titleTxOptions) : title}
      avoidKeyboard
      gap="contentMarginMd"
      {...card}
      onDismiss={dismiss}
    >
      <Box gap="relatedContentMargin">
        <Text
          role="heading"
          tx={titleTx}
          txOptions={titleTxOptions}
          text={title}
          variant="bodyLgBold"
          textAlign="center"
          marginBottom="relatedContentMargin"
        />
        <Text
          tx={messageTx}
          txOptions={messageTxOptions}
          text={message}
          variant="bodyMd"
          textAlign="center"
          marginBottom="contentMarginMd"
        />
      </Box>
      <Box gap="relatedContentMargin">
        {buttons.map((button, index) => (
          <Button
            key={index}
            {...button}
            onPress={(event) => {
              // An answer doesn't call `onDismiss`. The handler may open another dialog before
              // `onClose` runs, so `onClose` has to close this dialog and not the newest one.
              button.onPress?.(event)
              onClose()
            }}
          />
        ))}
        {showCancelButton && <Button variant="tertiary" tx="button.cancel" onPress={dismiss} />}
      </Box>
    </Dialog>
  )
}
