import { useAndroidBack } from "@/hooks/useAndroidBack"
import { useBottomSheet } from "@/platform/bottomSheet/bottomSheet"

/** Within a sheet, which is drawn only until it has closed: the back button closes it, and leaves the screen alone. */
export const SheetBackButton = () => {
  const { close } = useBottomSheet()
  useAndroidBack(() => {
    close()
    return true
  })
  return null
}
