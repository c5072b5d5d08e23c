import { useEffect } from "react"
import { useScreenModal } from "@/components/screen/useScreenModal"
import { Toaster } from "@/components/toaster/Toaster"
import type { TxKeyPath } from "@/i18n/I18nIndex"

const TIMEOUT = 5000

type Props = { tx: TxKeyPath; companyName: string; onDismiss: () => void }

export const ConnectionToaster = ({ tx, companyName, onDismiss }: Props) => {
  const { tooltipHostName } = useScreenModal()
  // A card that scrolls away takes its toaster along, which must not come back with the card.
  useEffect(() => onDismiss, [onDismiss])

  return (
    <Toaster
      tx={tx}
      txOptions={{ companyName }}
      modalHost={tooltipHostName}
      margin="screenPadding"
      timeout={TIMEOUT}
      onDismiss={onDismiss}
    />
  )
}
