import { forwardRef } from "react"
import { BottomSheetModal, type BottomSheetModalProps } from "@/platform/bottomSheet/bottomSheet"
import { handleStyles } from "@/theme/ThemeIndex"
import { sheetContainer } from "./sheetContainer"
import { sheetStyles } from "./sheetStyles"

export type SheetModalProps = BottomSheetModalProps<undefined>
export type SheetModalMethods = BottomSheetModal<undefined>

/** A sheet over the navigation, opened and closed by its reference's `present` and `dismiss`. */
export const SheetModal = forwardRef<SheetModalMethods, SheetModalProps>(({ style, ...rest }, ref) => (
  <BottomSheetModal
    ref={ref}
    backgroundStyle={sheetStyles.background}
    containerComponent={sheetContainer}
    style={[sheetStyles.sheet, style]}
    {...handleStyles}
    {...rest}
  />
))
SheetModal.displayName = "SheetModal"
