/*
 * Draws a modal bottom sheet with an optional heading above the caller's content. The ref goes
 * straight through to the sheet modal, so the owner presents and dismisses it from outside.
 * However the sheet closes, the news comes back through `onClose` and `onDismiss`. Escape takes
 * another way in: it calls the `dismiss` that the owner hands over.
 */
import { forwardRef, type PropsWithChildren } from "react"
import { Box } from "@/components/box/Box"
import { useContextBridge } from "@/components/modal/useContextBridge"
import { SheetBackdrop } from "@/components/sheet/SheetBackdrop"
import { SheetModal, type SheetModalMethods } from "@/components/sheet/SheetModal"
import { Text } from "@/components/text/Text"
import { BottomSheetView } from "@/platform/bottomSheet/bottomSheet"
import { useOverlayFocus } from "@/platform/overlayFocus/useOverlayFocus"

/**
 * The library's index for a closed sheet; open positions count from 0.
 */
const CLOSED_POSITION = -1

type ContentProps = PropsWithChildren<{ id: string; header?: string; label?: string; onEscape: () => void }>

const Content = ({ id, header, label, onEscape, children }: ContentProps) => (
  <Box {...useOverlayFocus(onEscape)} id={id} aria-label={header ?? label}>
    {header ? (
      <Text
        role="heading"
        text={header}
        variant="bodyLgBold"
        color="textPrimary"
        marginHorizontal="screenPadding"
        marginBottom="relatedContentMargin"
      />
    ) : null}
    {children}
  </Box>
)

type SelectSheetProps = Omit<ContentProps, "onEscape"> & {
  /** Called as soon as the sheet starts to close. */
  onClose: () => void
  onDismiss: () => void
  dismiss: () => void
}

export const SelectSheet = forwardRef<SheetModalMethods, SelectSheetProps>(
  ({ onClose, onDismiss, dismiss, ...content }, ref) => {
    // The modal draws its children through a portal, away from this place in the tree, so the
    // contexts found here have to be carried over to the content.
    const bridge = useContextBridge()
    return (
      <SheetModal
        ref={ref}
        backdropComponent={SheetBackdrop}
        enableDynamicSizing
        enableContentPanningGesture={false}
        enablePanDownToClose
        keyboardBlurBehavior="restore"
        accessible={false}
        onAnimate={(_from, to) => {
          // The target is known when the animation begins, so the owner hears of the closing
          // before the sheet is gone. `onDismiss` below calls `onClose` again, so one closing can
          // call it twice and it must bear that.
          if (to === CLOSED_POSITION) onClose()
        }}
        onDismiss={() => {
          onClose()
          onDismiss()
        }}
      >
        <BottomSheetView>{bridge(<Content {...content} onEscape={dismiss} />)}</BottomSheetView>
      </SheetModal>
    )
  },
)
SelectSheet.displayName = "SelectSheet"
