/*
 * Draws a bottom sheet in place within a screen and keeps track of whether it is open. That one
 * state drives three things: the place the sheet stands in, the focus handling and the shared
 * count of open sheets. It changes when the library starts an animation, so all three follow the
 * start of a closing, not its end. The owner can close or expand the sheet by the ref, but has to
 * stop drawing it by itself.
 */
import { forwardRef, type ReactNode, useEffect, useImperativeHandle, useRef, useState } from "react"
import { StyleSheet, useWindowDimensions, View } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { BottomSheet, type BottomSheetProps, BottomSheetScrollView } from "@/platform/bottomSheet/bottomSheet"
import { sheetContainerStyle } from "@/platform/bottomSheet/sheetContainerStyle"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { handleStyles } from "@/theme/ThemeIndex"
import { SheetBackButton } from "./SheetBackButton"
import { SheetBackdrop } from "./SheetBackdrop"
import { SheetPlace } from "./SheetPlace"
import { countSheet } from "./openSheets"
import { quietFrame } from "./quietFrame"
import { sheetStyles } from "./sheetStyles"

/**
 * The index that the library animates to when a sheet closes.
 */
const CLOSED_POSITION = -1

export type SheetMethods = Pick<BottomSheet, "close" | "expand">

export type SheetProps = Omit<BottomSheetProps, "children"> & {
  "aria-label": string
  /** A function may read stores: the sheet follows them. */
  children?: ReactNode | (() => ReactNode)
  maxHeight?: number
  safeBottom?: boolean
}

/** A sheet within a screen. It opens when it is drawn; its owner stops drawing it once it has closed. */
const SheetBase = forwardRef<SheetMethods, SheetProps>(
  ({ "aria-label": label, children, maxHeight, safeBottom = false, style, onAnimate, ...rest }, ref) => {
    const { bottom } = useSafeAreaInsets()
    const { fontScale } = useWindowDimensions()
    // True from the first render, since a sheet opens as soon as it is drawn.
    const [isOpen, setIsOpen] = useState(true)
    const sheetRef = useRef<BottomSheet>(null)
    // The modal flag is split off because it belongs on the outer layer, whose siblings it hides.
    // The other props go to the box around the content.
    const { accessibilityViewIsModal, ...dialog } = useOverlayFocus(() => sheetRef.current?.close(), isOpen)

    // While open, the sheet is counted; what `countSheet` returns serves as the cleanup, which
    // runs when the sheet starts to close or is unmounted, whichever comes first.
    useEffect(() => (isOpen ? countSheet() : undefined), [isOpen])
    // The methods look up the inner ref when they are called, so they do nothing as long as no
    // sheet is mounted.
    useImperativeHandle(ref, () => ({
      close: (animation) => sheetRef.current?.close(animation),
      expand: (animation) => sheetRef.current?.expand(animation),
    }))

    return (
      <SheetPlace isOpen={isOpen}>
        {/* What is modal hides what stands beside it: the rest of the screen. */}
        <View accessibilityViewIsModal={accessibilityViewIsModal} collapsable={false} style={styles.layer}>
          <BottomSheet
            ref={sheetRef}
            backdropComponent={SheetBackdrop}
            enableDynamicSizing
            enablePanDownToClose
            containerStyle={sheetContainerStyle}
            {...quietFrame}
            {...handleStyles}
            {...rest}
            style={[sheetStyles.sheet, style]}
            onAnimate={(from, to, ...positions) => {
              // With -1 as target the sheet counts as closed while it is still moving; a move back
              // to 0 makes it open again. The caller's handler is taken out of the other props,
              // which would otherwise replace this one.
              setIsOpen(to !== CLOSED_POSITION)
              onAnimate?.(from, to, ...positions)
            }}
          >
            <SheetBackButton />
            <BottomSheetScrollView
              // Texts larger than designed may need more room than there is.
              scrollEnabled={fontScale > 1}
              style={{ maxHeight }}
              contentContainerStyle={{ paddingBottom: safeBottom ? bottom : 0 }}
            >
              <Box {...dialog} aria-label={label}>
                {typeof children === "function" ? children() : children}
              </Box>
            </BottomSheetScrollView>
          </BottomSheet>
        </View>
      </SheetPlace>
    )
  },
)
SheetBase.displayName = "Sheet"

/**
 * The layer fills its parent but takes no touches itself, so those beside its children reach what
 * lies beneath.
 */
const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: "box-none" } })

/**
 * A function given as children is called during the sheet's own render, so the observer sees which
 * stores it reads.
 */
export const Sheet = observer(SheetBase)
