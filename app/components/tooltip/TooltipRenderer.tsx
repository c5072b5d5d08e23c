/*
 * Draws the bubble invisibly first, because it has to be laid out before its size is known.
 * useLayout then reports that size and useAnchor the anchor's place, and getTooltipLayout turns
 * both into a corner. Only then do the pointer appear and the opacity rise. Until that moment an
 * empty fragment serves as Pointer, which keeps TooltipContent from drawing its own triangle.
 */
import type { RefObject } from "react"
import { type StyleProp, StyleSheet, type View, type ViewStyle } from "react-native"
import { useAnimatedStyle, withTiming } from "react-native-reanimated"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Modal } from "@/components/modal/Modal"
import { easeInCubic } from "@/theme/ThemeIndex"
import { TooltipContent, type TooltipContentProps } from "./TooltipContent"
import { TooltipPointer } from "./TooltipPointer"
import { getTooltipLayout, TOOLTIP_ELEMENT_MARGIN } from "./tooltipPlacement"
import { useAnchor } from "./useAnchor"
import { useLayout } from "./useLayout"

export type TooltipRendererProps = Omit<TooltipContentProps, "Pointer" | "isDown" | "onLayout" | "style"> & {
  /** What the bubble points at. */
  elementRef: RefObject<View | null>
  modalHostName?: string
  /**
   * Shifts the measured anchor, and with it both bubble and pointer.
   */
  xOffset?: number
  yOffset?: number
  style?: StyleProp<ViewStyle>
}

/** Places the bubble beside its anchor, and shows it once both are measured. */
export const TooltipRenderer = ({
  elementRef,
  modalHostName = "global-tooltip",
  xOffset = 0,
  yOffset = 0,
  style,
  ...rest
}: TooltipRendererProps) => {
  const anchor = useAnchor(elementRef, xOffset, yOffset)
  const { layout: bubble, layoutHandler } = useLayout()

  // Stays undefined until both measurements are in, and everything below has to cope with that.
  const place =
    anchor && bubble && getTooltipLayout({ ...anchor, width: bubble.width, height: bubble.height })
  const isDown = Boolean(place && anchor.yOffset > place.top)
  // Moves the bubble further from the anchor. With an anchor at 200 and a bubble 40 high above it,
  // place.top is 150 and this gives 145.
  const top = place && place.top + (isDown ? -TOOLTIP_ELEMENT_MARGIN : TOOLTIP_ELEMENT_MARGIN)
  // Not the size: browsers measure whole pixels, and the last word would not fit.
  const corner = place && { position: place.position, left: place.left, top }

  const isPlaced = Boolean(place)
  const opacityStyle = useAnimatedStyle(
    () => ({ opacity: withTiming(isPlaced ? 1 : 0, { duration: 100, easing: easeInCubic }) }),
    [isPlaced],
  )

  return (
    <Modal hostName={modalHostName}>
      <AnimatedBox pointerEvents="box-none" style={[StyleSheet.absoluteFill, opacityStyle]}>
        <TooltipContent
          {...rest}
          Pointer={anchor && top ? <TooltipPointer anchor={anchor} isDown={isDown} /> : <></>}
          style={[style, corner]}
          onLayout={layoutHandler}
        />
      </AnimatedBox>
    </Modal>
  )
}
