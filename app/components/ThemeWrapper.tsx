import type { PropsWithChildren } from "react"
import { theme, ThemeProvider } from "@/theme/ThemeIndex"

/** What tests draw components in. */
export const ThemeWrapper = ({ children }: PropsWithChildren) => (
  <ThemeProvider theme={theme}>{children}</ThemeProvider>
)
