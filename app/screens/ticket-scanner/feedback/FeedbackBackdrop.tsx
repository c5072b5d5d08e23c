import type { ComponentProps } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { SheetBackdrop } from "@/components/ComponentsIndex"
import { QR_VIEWFINDER_MARGIN_TOP } from "@/components/scanner/scannerLayout"

/** Unseen, and below the scanner's header, which stays in use. */
export const FeedbackBackdrop = (props: ComponentProps<typeof SheetBackdrop>) => {
  const { top } = useSafeAreaInsets()
  // By its colour: iPhones let no tap reach a view without opacity.
  const style = { top: top + QR_VIEWFINDER_MARGIN_TOP, backgroundColor: "transparent" }
  return <SheetBackdrop {...props} styleOverride={style} />
}
