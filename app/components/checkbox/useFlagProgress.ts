/*
 * Turns a plain or shared flag into an eased number for animated styles.
 */
import { type SharedValue, useDerivedValue, withTiming } from "react-native-reanimated"
import { easeOutCubic, timings } from "@/theme/ThemeIndex"

/** Runs between 0 and 1 as a flag changes. */
export const useFlagProgress = (flag: boolean | SharedValue<boolean> | undefined) =>
  useDerivedValue<number>(() => {
    // Only a shared value is an object here. Undefined counts as off.
    const isOn = typeof flag === "object" ? flag.value : flag
    return withTiming(isOn ? 1 : 0, { duration: timings.lightspeed, easing: easeOutCubic })
  }, [flag])
