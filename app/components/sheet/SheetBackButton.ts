import { useAndroidBack } from "@/hooks/useAndroidBack"
import { useBottomSheet } from "@/platform/bottomSheet/bottomSheet"

const CLOSED_POSITION = -1

/** Within a sheet: the back button closes it, and moves the screen beneath only once it is closed. */
export const SheetBackButton = () => {
  const { close, animatedIndex } = useBottomSheet()
  useAndroidBack(() => {
    if (animatedIndex.get() <= CLOSED_POSITION) return false
    close()
    return true
  })
  return null
}
