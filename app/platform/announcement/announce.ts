import { AccessibilityInfo } from "react-native"

/** Has screen readers say a text that has appeared: on phones, they notice no alerts by themselves. */
export const announce = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
