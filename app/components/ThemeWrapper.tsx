import type { PropsWithChildren } from "react"
import { ThemeProvider } from "@shopify/restyle"
import { theme } from "@/theme/ThemeIndex"

/** What tests draw components in. */
export const ThemeWrapper = ({ children }: PropsWithChildren) => (
  <ThemeProvider theme={theme}>{children}</ThemeProvider>
)
