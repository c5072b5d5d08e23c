import { useTheme as useRestyleTheme } from "@shopify/restyle"
// Not through the library's index, which takes long to set up what the first view doesn't need.
import { ThemeProvider } from "@shopify/restyle/dist/context"
import createTheme from "@shopify/restyle/dist/createTheme"

import { borderRadii } from "./borderRadii"
import { breakpoints } from "./breakpoints"
import { colors } from "./colors"
import { spacing } from "./spacing"
import { textVariants } from "./typography"
import { zIndices } from "./zIndices"

export { ThemeProvider }

export const theme = createTheme({ colors, borderRadii, breakpoints, spacing, textVariants, zIndices })

export type Theme = typeof theme

/** The theme that the nearest provider holds. */
export const useTheme = () => useRestyleTheme<Theme>()
