import type { ReactNode } from "react"
import { useIsFocused } from "@react-navigation/native"
import { Dialog } from "@/components/dialog/Dialog"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"

type Props = {
  question: "connect" | "disconnect"
  companyName: string
  header?: ReactNode
  children: ReactNode
  onDismiss: () => void
}

/** What the questions before connecting and disconnecting share. */
export const ConnectionDialog = ({ question, companyName, header, children, onDismiss }: Props) => {
  const texts = `career.company-profile.${question}-dialog` as const
  const txOptions = { companyName }
  // Dialogs lie over every screen, also over the page that this one may open.
  if (!useIsFocused()) return null

  return (
    <Dialog aria-label={translate(`${texts}.title`, txOptions)} gap="contentMarginSm" onDismiss={onDismiss}>
      {header}
      <Text
        role="heading"
        variant="bodyLgBold"
        textAlign="center"
        tx={`${texts}.title`}
        txOptions={txOptions}
      />
      <Text variant="bodyMd" textAlign="center" tx={`${texts}.info`} txOptions={txOptions} />
      {children}
    </Dialog>
  )
}
