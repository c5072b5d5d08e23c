import {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from "react-native-reanimated"
import { type ReColor, timings, useTheme } from "@/theme/ThemeIndex"

/** The border's colour goes over to the focused one along with the focus. */
export const useFrameBorder = (restingColor: ReColor, isFocused?: SharedValue<boolean>) => {
  const { colors } = useTheme()
  const blend = [colors[restingColor], colors.inputBorderFocused]
  const progress = useDerivedValue(() =>
    withTiming(isFocused?.value ? 1 : 0, { duration: timings.hypersonic }),
  )
  return useAnimatedStyle(() => ({ borderColor: interpolateColor(progress.value, [0, 1], blend) }), blend)
}
