/*
 * Wraps the library's modal sheet in the app's window container, frame and handle. The caller's
 * props are spread last and so win over these defaults, except `style`, which is added to the
 * shared one.
 */
import { forwardRef, type ReactNode } from "react"
import { BottomSheetModal, type BottomSheetModalProps } from "@/platform/bottomSheet/bottomSheet"
import { sheetContainerStyle } from "@/platform/bottomSheet/sheetContainerStyle"
import { WindowOverlay } from "@/platform/windowOverlay/WindowOverlay"
import { handleStyles } from "@/theme/ThemeIndex"
import { SheetBackButton } from "./SheetBackButton"
import { quietFrame } from "./quietFrame"
import { sheetStyles } from "./sheetStyles"

/**
 * Only nodes are allowed as children: they are drawn beside the back button's component, where
 * React would not call a function.
 */
export type SheetModalProps = Omit<BottomSheetModalProps<undefined>, "children"> & { children?: ReactNode }
export type SheetModalMethods = BottomSheetModal<undefined>

/** A sheet over the navigation, opened and closed by its reference's `present` and `dismiss`. */
export const SheetModal = forwardRef<SheetModalMethods, SheetModalProps>(
  ({ children, style, ...rest }, ref) => (
    <BottomSheetModal
      ref={ref}
      containerComponent={WindowOverlay}
      style={[sheetStyles.sheet, style]}
      containerStyle={sheetContainerStyle}
      {...quietFrame}
      {...handleStyles}
      {...rest}
    >
      <SheetBackButton />
      {children}
    </BottomSheetModal>
  ),
)
// A component made by `forwardRef` from an arrow function has no name to show in developer tools.
SheetModal.displayName = "SheetModal"
