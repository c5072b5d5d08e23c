/*
 * Shows its children as pages side by side, with a backdrop behind them and a footer below. Scroll
 * events write the position and the offset into shared values on the interface's thread, and the
 * context passes these on to footer, dots and backdrop, which can follow the swipe without a
 * render. Moves by button or back key go through pagerRef.
 */
import { Children, type ReactNode, useMemo, useRef } from "react"
import { StyleSheet, View } from "react-native"
import Animated, { useDerivedValue, useSharedValue } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { Box, type BoxProps } from "@/components/box/Box"
import { drawSlot, type Slot } from "@/components/slot/drawSlot"
import { useAndroidBack } from "@/hooks/useAndroidBack"
import type { PagerHandle, PagerViewProps, PageScroll } from "@/platform/pager/contract"
import { PagerView } from "@/platform/pager/PagerView"
import { flexStyles } from "@/theme/ThemeIndex"
import { PagerFooter } from "./PagerFooter"
import { PagerProvider } from "./PagerContext"
import { usePagerScrollHandler } from "./usePagerScrollHandler"

/**
 * Made once, outside the component: a new component type in each render would mount all pages
 * anew.
 */
const AnimatedPagerView = Animated.createAnimatedComponent(PagerView)

export type PagerProps = Omit<BoxProps, "children"> & {
  children: ReactNode
  /** Drawn behind the pages. */
  Backdrop?: Slot
  Footer?: Slot
  /**
   * Reaches only the default footer. A Footer of one's own decides for itself.
   */
  hidePagination?: boolean
  /**
   * Called by the default footer's button on the last page. A Footer of one's own has to call it
   * through the context.
   */
  onComplete?: () => void
  onPageScroll?: (event: PageScroll) => void
  onPageSelected?: PagerViewProps["onPageSelected"]
}

/** Pages that the user swipes sideways. Footer and backdrop follow the swipe through the pager's context. */
export const Pager = ({
  children,
  Backdrop,
  Footer,
  hidePagination,
  onComplete,
  onPageScroll,
  onPageSelected,
  ...rest
}: PagerProps) => {
  const pagerRef = useRef<PagerHandle>(null)
  const currentPosition = useSharedValue(0)
  const scrollOffset = useSharedValue(0)
  const totalOffset = useDerivedValue(() => currentPosition.value + scrollOffset.value)
  // A null or false among several children counts too, and the map below gives it an empty page,
  // so pages and dots agree.
  const pageCount = Children.count(children)

  const followScroll = usePagerScrollHandler({
    onPageScroll: ({ position, offset }) => {
      "worklet"
      // Offset and position belong together: between 0 + 0.9 and 1 + 0 the total would jump if
      // only one of them were written.
      scrollOffset.value = offset
      currentPosition.value = position
      // The caller's function lives on the JavaScript thread and can't be called directly from a
      // worklet.
      if (onPageScroll) scheduleOnRN(onPageScroll, { position, offset })
    },
  })

  useAndroidBack(() => {
    // On the first page the press is left unhandled. From page 2 it leads to page 1.
    if (currentPosition.value <= 0 || !pagerRef.current) return false
    pagerRef.current.setPage(currentPosition.value - 1)
    return true
  })

  // The shared values keep their identity, so a swipe doesn't change the context. An onComplete
  // created in each render does, and renders its readers again.
  const context = useMemo(
    () => ({ pageCount, pagerRef, currentPosition, scrollOffset, totalOffset, onComplete }),
    [pageCount, currentPosition, scrollOffset, totalOffset, onComplete],
  )
  // collapsable={false} keeps a native view for each page, which Android could otherwise flatten
  // away.
  return (
    <PagerProvider value={context}>
      <Box flex={1} {...rest}>
        <Box flex={1}>
          {Backdrop && <View style={StyleSheet.absoluteFill}>{drawSlot(Backdrop)}</View>}
          <AnimatedPagerView
            ref={pagerRef}
            style={flexStyles.flex}
            initialPage={0}
            onPageScroll={followScroll as object as PagerViewProps["onPageScroll"]}
            onPageSelected={onPageSelected}
          >
            {Children.map(children, (child, index) => (
              <View key={index} collapsable={false} style={flexStyles.flex}>
                {child}
              </View>
            ))}
          </AnimatedPagerView>
        </Box>
        {Footer ? drawSlot(Footer) : <PagerFooter hidePagination={hidePagination} />}
      </Box>
    </PagerProvider>
  )
}
