/*
 * Draws a thin line as a box. `vertical` swaps the side that gets the fixed thickness with the one
 * that gets `length`, and props spread last override either.
 */
import type { DimensionValue } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"
import { type ReColor, SEPARATOR_WIDTH } from "@/theme/ThemeIndex"

export { SEPARATOR_WIDTH }

export type SeparatorProps = BoxProps & { vertical?: boolean; length?: DimensionValue; color?: ReColor }

export const Separator = ({ vertical = false, length = "100%", color, ...rest }: SeparatorProps) => (
  <Box
    backgroundColor={color || "separator"}
    width={vertical ? SEPARATOR_WIDTH : length}
    height={vertical ? length : SEPARATOR_WIDTH}
    {...rest}
  />
)
