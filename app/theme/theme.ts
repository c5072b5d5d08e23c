import { createTheme, useTheme as useRestyleTheme } from "@shopify/restyle"

import { borderRadii } from "./borderRadii"
import { breakpoints } from "./breakpoints"
import { colors } from "./colors"
import { spacing } from "./spacing"
import { textVariants } from "./typography"
import { zIndices } from "./zIndices"

export const theme = createTheme({ colors, borderRadii, breakpoints, spacing, textVariants, zIndices })

export type Theme = typeof theme

/** The theme that the nearest provider holds. */
export const useTheme = () => useRestyleTheme<Theme>()
