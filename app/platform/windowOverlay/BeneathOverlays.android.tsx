import type { PropsWithChildren } from "react"
import { View } from "react-native"
import { flexStyles } from "@/theme/ThemeIndex"
import { useHasOverlay } from "./openOverlays"

/** Screen readers pass over the screens while a dialog, a menu or the like covers them. */
export const BeneathOverlays = ({ children }: PropsWithChildren) => (
  <View
    // Without a view of its own at all times, the screens would move to another parent when it changes.
    collapsable={false}
    importantForAccessibility={useHasOverlay() ? "no-hide-descendants" : "auto"}
    style={flexStyles.flex}
  >
    {children}
  </View>
)
