/*
 * Puts all pages in one wide row and slides it sideways inside a clipping box. The parent owns the
 * page number; a change of it moves the row, with or without animation. Pages out of view stay
 * mounted and so keep their state.
 */
import { Children, type PropsWithChildren } from "react"
import { StyleSheet, View } from "react-native"
import Animated, { Easing, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated"
import { ClipBox } from "@/platform/clipBox/ClipBox"
import { usePageFocus } from "@/platform/pageFocus/usePageFocus"
import { flexStyles, timings } from "@/theme/ThemeIndex"
import { hiddenIf } from "@/utils/hiddenIf"

const move = { duration: timings.quick, easing: Easing.out(Easing.cubic) }

/**
 * Pages beside the active one are mounted too, so they are hidden and closed to touches here.
 */
const Page = ({ isActive, children }: PropsWithChildren<{ isActive: boolean }>) => (
  <View
    ref={usePageFocus(isActive)}
    {...hiddenIf(!isActive)}
    pointerEvents={isActive ? "auto" : "none"}
    style={flexStyles.flex}
  >
    {children}
  </View>
)

type StepPagerProps = PropsWithChildren<{ page: number; animated: boolean }>

/** Pages side by side, of which one shows. All are there from the start, so that what they load is ready. */
export const StepPager = ({ page, animated, children }: StepPagerProps) => {
  // Drops null and false children, so a page left out by a condition leaves no gap.
  const pages = Children.toArray(children)
  const pageCount = pages.length // alone in the animation, which can't take elements along
  const place = useDerivedValue(() => (animated ? withTiming(page, move) : page), [page, animated])
  // Percentages refer to the row's own width. With 4 pages the row is 400% wide; page 2 gives -200
  // / 4 = -50%, which is two views to the left.
  const moved = useAnimatedStyle(
    () => ({ transform: [{ translateX: `${(-100 * place.value) / pageCount}%` }] }),
    [pageCount],
  )

  return (
    <ClipBox style={flexStyles.flex}>
      <Animated.View style={[styles.pages, { width: `${100 * pageCount}%` }, moved]}>
        {pages.map((child, index) => (
          <Page key={index} isActive={index === page}>
            {child}
          </Page>
        ))}
      </Animated.View>
    </ClipBox>
  )
}

const styles = StyleSheet.create({ pages: { flex: 1, flexDirection: "row" } })
