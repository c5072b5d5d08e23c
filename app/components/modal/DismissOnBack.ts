/*
 * Turns Android's back button into a dismissal while mounted, drawing nothing.
 */
import { useAndroidBack } from "@/hooks/useAndroidBack"

export const DismissOnBack = ({ onDismiss }: { onDismiss: () => void }) => {
  useAndroidBack(() => {
    onDismiss()
    return true
  })
  return null
}
