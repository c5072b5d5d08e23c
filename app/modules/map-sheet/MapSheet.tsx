import { forwardRef, type PropsWithChildren, useEffect, useImperativeHandle, useRef, useState } from "react"
import { StyleSheet } from "react-native"
import { Box } from "@/components/ComponentsIndex"
import { SheetBackButton } from "@/components/sheet/SheetBackButton"
import { useTabBarContext } from "@/hooks/HooksIndex"
import { BottomSheet } from "@/platform/bottomSheet/bottomSheet"
import { sheetContainerStyle } from "@/platform/bottomSheet/sheetContainerStyle"
import { countSheet } from "@/components/sheet/openSheets"
import { quietFrame } from "@/components/sheet/quietFrame"
import { ClipBox } from "@/platform/clipBox/ClipBox"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"
import { borderRadii } from "@/theme/ThemeIndex"
import { isKeyboardFocus } from "@/utils/isKeyboardFocus"
import { PEAK_INDEX, PEEK_INDEX, SHEET_SHADOW_RADIUS } from "./mapSheetLayout"
import { SheetHandle } from "./SheetHandle"
import { SheetTopContrast } from "./SheetTopContrast"
import type { SheetProgress } from "./useSheetProgress"

const CLOSED_INDEX = -1

export type MapSheetMethods = { close: () => void }

type MapSheetEvents = {
  /** The sheet starts to close. */
  onWillDismiss: () => void
  /** The sheet has closed: its owner stops drawing it. */
  onDismiss: () => void
}

export type MapSheetProps = PropsWithChildren<
  MapSheetEvents & {
    /** What the sheet is about. */
    label: string
    snapPoints: number[]
    progress: SheetProgress
    /** Set by `onWillDismiss`. Taken back before the sheet has closed, it opens the sheet again. */
    willDismiss: boolean
  }
>

/** A sheet that stands low over a map, or fully open. Its content lies under the handle. */
export const MapSheet = forwardRef<MapSheetMethods, MapSheetProps>(
  ({ label, snapPoints, progress, willDismiss, onWillDismiss, onDismiss, children }, ref) => {
    const { tabBarCompensation } = useTabBarContext()
    const sheetRef = useRef<BottomSheet>(null)
    const isClosing = useRef(false)
    const [isExpanded, setIsExpanded] = useState(false)
    // The map beneath can still be used.
    const {
      accessibilityViewIsModal: _,
      "aria-modal": __,
      ...dialog
    } = useOverlayFocus(() => sheetRef.current?.close())

    useEffect(countSheet, [])
    useImperativeHandle(ref, () => ({ close: () => sheetRef.current?.close() }), [])

    useEffect(() => {
      if (willDismiss || !isClosing.current) return
      isClosing.current = false
      sheetRef.current?.snapToIndex(PEEK_INDEX)
    }, [willDismiss])

    return (
      <>
        <SheetTopContrast panProgress={progress.sheetPosition} />
        <BottomSheet
          ref={sheetRef}
          // It goes on behind the tab bar, whose corners are round.
          snapPoints={snapPoints.map((height) => height + tabBarCompensation)}
          enableDynamicSizing={false}
          enablePanDownToClose
          containerStyle={sheetContainerStyle}
          {...quietFrame}
          handleComponent={null}
          bottomInset={-SHEET_SHADOW_RADIUS}
          backgroundStyle={styles.sheetBackground}
          animatedIndex={progress.panProgress}
          animatedPosition={progress.sheetPosition}
          onAnimate={(_, index) => {
            if (index !== CLOSED_INDEX) return
            isClosing.current = true
            onWillDismiss()
          }}
          onChange={(index) => setIsExpanded(index === PEAK_INDEX)}
          // Unlike a change of position, it also comes when the sheet was closed before it had opened.
          onClose={() => {
            isClosing.current = false
            onDismiss()
            progress.panProgress.set(0)
            progress.scrollProgress.set(0)
          }}
        >
          <SheetBackButton />
          <Box {...dialog} aria-label={label} flex={1}>
            <ClipBox
              style={styles.content}
              // What has the focus may lie below the window's edge.
              onFocus={(event) => {
                if (isKeyboardFocus(event)) sheetRef.current?.expand()
              }}
            >
              {children}
            </ClipBox>
            <SheetHandle
              isExpanded={isExpanded}
              onToggle={
                snapPoints.length > 1
                  ? () => sheetRef.current?.snapToIndex(isExpanded ? PEEK_INDEX : PEAK_INDEX)
                  : undefined
              }
            />
          </Box>
        </BottomSheet>
      </>
    )
  },
)
MapSheet.displayName = "MapSheet"

const styles = StyleSheet.create({
  sheetBackground: { borderRadius: borderRadii.m },
  content: { flex: 1, borderTopLeftRadius: borderRadii.m, borderTopRightRadius: borderRadii.m },
})
