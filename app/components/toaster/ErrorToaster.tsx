/*
 * Draws an alert toaster in its screen's modal host, raised by the tab bar's compensation, and
 * nothing at all for a missing or empty message.
 */
import { useScreenModal } from "@/components/screen/useScreenModal"
import { useTabBarContext } from "@/hooks/useTabBarContext"
import { spacing } from "@/theme/ThemeIndex"
import { Toaster, type ToasterProps } from "./Toaster"

type ErrorToasterProps = Pick<ToasterProps, "onDismiss" | "timeout"> & { errorMessage?: string | null }

/** Shows an error over the screen around it for as long as there is one. */
export const ErrorToaster = ({ errorMessage, ...rest }: ErrorToasterProps) => {
  const { tooltipHostName } = useScreenModal()
  const { tabBarCompensation } = useTabBarContext()
  if (!errorMessage) return null

  // The message is the key, so a different one mounts a new toaster instead of changing the text
  // of the old one.
  return (
    <Toaster
      key={errorMessage}
      variant="alert"
      text={errorMessage}
      modalHost={tooltipHostName}
      bottomInset={spacing.scrollPaddingVertical + tabBarCompensation}
      {...rest}
    />
  )
}
