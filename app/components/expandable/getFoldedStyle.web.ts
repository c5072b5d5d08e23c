import type { ViewStyle } from "react-native"
import { timings } from "@/theme/ThemeIndex"

/** Keeps the keyboard's focus out of what is folded away, from when it has closed. */
export const getFoldedStyle = (isFolded: boolean) =>
  ({
    visibility: isFolded ? "hidden" : "inherit",
    transitionProperty: "visibility",
    transitionDuration: `${timings.quick}ms`,
  }) as ViewStyle
