/*
 * Builds a pager from a horizontally scrolling row, with CSS scroll snapping doing the paging. A
 * scroll event goes to onPageScroll and restarts a short timer; when that runs out, the resting
 * place is compared with the last selected page, and a change goes to onPageSelected. setPage
 * merely scrolls, so its result is reported along the same path as a swipe.
 */
import {
  Children,
  forwardRef,
  type UIEvent,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from "react"
import { StyleSheet, View, type ViewStyle } from "react-native"
import { useEvent } from "@/utils/useEvent"
import type { PagerHandle, PageScroll, PagerViewProps } from "./contract"

/** Without a new scroll event for so long, the pages are at rest. */
const REST_DELAY = 100
/** Pages may be a fraction of a pixel off their place. */
const TOLERANCE = 0.01

/**
 * At a width of 400, a scrollLeft of 600 is 1.5 pages and gives page 1 with offset 0.5; 799 is
 * 1.9975, near enough to give page 2 with offset 0. A width of zero counts as page 0.
 */
const getPageScroll = ({ scrollLeft, clientWidth }: HTMLElement): PageScroll => {
  const place = clientWidth ? scrollLeft / clientWidth : 0
  const nearest = Math.round(place)
  if (Math.abs(place - nearest) < TOLERANCE) return { position: nearest, offset: 0 }
  return { position: Math.floor(place), offset: place % 1 }
}

const toEvent = <Data,>(nativeEvent: Data) => ({ nativeEvent }) as never

/** Pages side by side that the browser snaps to. */
export const PagerView = forwardRef<PagerHandle, Omit<PagerViewProps, "ref">>(
  ({ children, style, initialPage = 0, onPageScroll, onPageSelected }, ref) => {
    const view = useRef<View>(null)
    const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
    // Starting from the initial page keeps the scroll that shows it from being reported as a
    // selection.
    const selectedPage = useRef(initialPage)
    const getElement = () => view.current as unknown as HTMLElement

    // The animation library wants the element itself.
    useImperativeHandle(ref, () =>
      Object.assign(getElement(), {
        setPage: (index: number) => {
          const isMotionReduced = matchMedia("(prefers-reduced-motion: reduce)").matches
          const left = index * getElement().clientWidth
          getElement().scrollTo({ left, behavior: isMotionReduced ? "instant" : "smooth" })
        },
      }),
    )

    const showInitialPage = useEvent(() => {
      getElement().scrollLeft = initialPage * getElement().clientWidth
    })
    // A layout effect runs before the browser paints, so the first page doesn't flash up before
    // the initial one.
    useLayoutEffect(() => showInitialPage(), [showInitialPage])
    useEffect(() => () => clearTimeout(restTimer.current), [])

    const rest = () => {
      const { position, offset } = getPageScroll(getElement())
      // Between two pages, or back on the same page, there is nothing to tell.
      if (offset || position === selectedPage.current) return
      selectedPage.current = position
      onPageSelected?.(toEvent({ position }))
    }
    const follow = ({ currentTarget }: UIEvent<HTMLElement>) => {
      onPageScroll?.(toEvent(getPageScroll(currentTarget)))
      clearTimeout(restTimer.current)
      restTimer.current = setTimeout(rest, REST_DELAY)
    }

    return (
      <View ref={view} style={[styles.pages, style]} {...{ onScroll: follow }}>
        {Children.map(children, (child) => (
          <View style={styles.page}>{child}</View>
        ))}
      </View>
    )
  },
)
PagerView.displayName = "PagerView"

const styles = StyleSheet.create({
  pages: {
    flexDirection: "row",
    overflowX: "auto",
    overflowY: "hidden",
    overscrollBehaviorX: "contain",
    scrollbarWidth: "none",
    scrollSnapType: "x mandatory",
  } as ViewStyle,
  page: { width: "100%", flexShrink: 0, scrollSnapAlign: "start", scrollSnapStop: "always" } as ViewStyle,
})
