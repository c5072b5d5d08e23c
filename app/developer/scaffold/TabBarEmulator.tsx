import type { PropsWithChildren } from "react"
import { SafeAreaBox } from "@/components/ComponentsIndex"
import { TAB_BAR_HEIGHT } from "@/theme/ThemeIndex"

/** Stands in for the tab bar below a screen. */
export const TabBarEmulator = ({ children }: PropsWithChildren) => (
  <SafeAreaBox
    flex={1}
    edges={["bottom"]}
    backgroundColor="scaffoldTabbarPlaceholder"
    style={{ paddingBottom: TAB_BAR_HEIGHT }}
  >
    {children}
  </SafeAreaBox>
)
