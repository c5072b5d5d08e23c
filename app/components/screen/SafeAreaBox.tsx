/*
 * Pads its content by the safe area insets, or draws a plain box with the same props when
 * disabled. The bottom edge is left out unless the caller names it in edges.
 */
import { type Edge, SafeAreaView } from "react-native-safe-area-context"
import { createBox } from "@shopify/restyle"
import { Box, type BoxProps } from "@/components/box/Box"
import type { Theme } from "@/theme/ThemeIndex"

const SafeBox = createBox<Theme>(SafeAreaView)
const DEFAULT_EDGES: Edge[] = ["top", "right", "left"]

export type SafeAreaBoxProps = BoxProps & { enabled?: boolean; edges?: readonly Edge[] }

/** Keeps its content clear of the device's notches and bars. */
export const SafeAreaBox = ({ enabled = true, edges = DEFAULT_EDGES, ...rest }: SafeAreaBoxProps) =>
  enabled ? <SafeBox {...rest} {...{ edges }} /> : <Box {...rest} />
