/*
 * Draws one dot of the pagination and animates its width and colour from the pager's total offset,
 * without a render for each step of a swipe.
 */
import { Extrapolation, interpolate, interpolateColor, useAnimatedStyle } from "react-native-reanimated"
import { AnimatedBox, type AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { useTheme } from "@/theme/ThemeIndex"
import { usePagerContext } from "./PagerContext"

export const PAGINATION_INDICATOR_SIZE = 8
export const PAGINATION_WIDTH_RANGE = [PAGINATION_INDICATOR_SIZE, 20, PAGINATION_INDICATOR_SIZE]

type PaginationIndicatorProps = Omit<AnimatedBoxProps, "children"> & { index: number }

/** A dot that is drawn out to a pill while its page is shown. */
export const PaginationIndicator = ({ index, style, ...rest }: PaginationIndicatorProps) => {
  const { totalOffset } = usePagerContext()
  const { colors } = useTheme()
  const { pagerPaginationIndicator: resting, accentPrimary: current } = colors

  const shape = useAnimatedStyle(() => {
    // At an offset of 1.4 the dot of page 1 is 20 - 0.4 × 12 = 15.2 wide and that of page 2 is
    // 12.8. Together they stay at 28, so the row keeps its width. Without the clamp, dots further
    // away would shrink below 8.
    const places = [index - 1, index, index + 1]
    return {
      width: interpolate(totalOffset.value, places, PAGINATION_WIDTH_RANGE, Extrapolation.CLAMP),
      backgroundColor: interpolateColor(totalOffset.value, places, [resting, current, resting], "RGB"),
    }
  }, [index, resting, current])

  return (
    <AnimatedBox
      height={PAGINATION_INDICATOR_SIZE}
      {...rest}
      style={[{ borderRadius: PAGINATION_INDICATOR_SIZE / 2 }, shape, style]}
    />
  )
}
