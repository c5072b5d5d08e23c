/*
 * Wraps its children in a scrolling screen with the theme's screen padding on all four sides.
 */
import type { PropsWithChildren } from "react"
import { Screen } from "@/components/ComponentsIndex"
import { spacing } from "@/theme/ThemeIndex"

export const Page = ({ children }: PropsWithChildren) => (
  <Screen preset="scroll" style={{ padding: spacing.screenPadding }}>
    {children}
  </Screen>
)
