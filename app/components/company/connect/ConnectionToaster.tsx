/*
 * Shows the outcome of connecting or disconnecting: the caller's success text with the company's
 * name, or a generic error text that uses neither.
 */
import { useEffect } from "react"
import { useScreenModal } from "@/components/screen/useScreenModal"
import { Toaster } from "@/components/toaster/Toaster"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { useEvent } from "@/utils/useEvent"

const TIMEOUT = 5000

type Props = { tx: TxKeyPath; companyName: string; hasFailed?: boolean; onDismiss: () => void }

export const ConnectionToaster = ({ tx, companyName, hasFailed = false, onDismiss }: Props) => {
  const { tooltipHostName } = useScreenModal()
  const { tabBarCompensation } = useTabBarContext()
  // The effect below depends on this function, so its cleanup would also run, and dismiss too
  // early, whenever the function's identity changed. As the toaster and the unmount can both
  // dismiss, onDismiss has to bear being called twice.
  const dismiss = useEvent(onDismiss)
  // A card that scrolls away takes its toaster along, which must not come back with the card.
  useEffect(() => dismiss, [dismiss])

  return (
    <Toaster
      {...(hasFailed
        ? { variant: "alert", tx: "error.generic:one-line" }
        : { tx, txOptions: { companyName } })}
      modalHost={tooltipHostName}
      margin="screenPadding"
      bottomInset={tabBarCompensation}
      timeout={TIMEOUT}
      onDismiss={onDismiss}
    />
  )
}
