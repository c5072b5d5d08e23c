import type { ComponentProps } from "react"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { SheetBackdrop } from "@/components/ComponentsIndex"
import { QR_VIEWFINDER_MARGIN_TOP } from "@/components/scanner/scannerLayout"

/** Unseen, and below the scanner's header, which stays in use. */
export const FeedbackBackdrop = (props: ComponentProps<typeof SheetBackdrop>) => {
  const { top } = useSafeAreaInsets()
  return <SheetBackdrop {...props} opacity={0} styleOverride={{ top: top + QR_VIEWFINDER_MARGIN_TOP }} />
}
