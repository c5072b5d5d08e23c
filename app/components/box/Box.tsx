import type { ComponentProps } from "react"
import { createBox } from "@shopify/restyle"
import type { Theme } from "@/theme/ThemeIndex"

/** A view whose spacing, colours, radii and z-order are named by theme tokens. */
export const Box = createBox<Theme>()

export type BoxProps = ComponentProps<typeof Box>
