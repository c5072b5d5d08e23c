import { View } from "react-native"
import { flexStyles } from "@/theme/ThemeIndex"
import type { BeneathOverlaysProps } from "./BeneathOverlays"
import { useHasOverlay } from "./openOverlays"

/** Screen readers pass over the screens while a dialog, a menu or the like covers them. */
export const BeneathOverlays = ({ isCovered, children }: BeneathOverlaysProps) => {
  const hasOverlay = useHasOverlay()
  return (
    <View
      // Without a view of its own at all times, the screens would move to another parent when it changes.
      collapsable={false}
      importantForAccessibility={(isCovered ?? hasOverlay) ? "no-hide-descendants" : "auto"}
      style={flexStyles.flex}
    >
      {children}
    </View>
  )
}
