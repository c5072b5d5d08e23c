/*
 * Draws a bordered pill with a label and, unless it is removed, a dot before it, both coloured by
 * the variant. On one line the pill has a set height that grows with the text scale; with
 * `multiline` the content decides the height.
 */
import { StyleSheet } from "react-native"
import { Box } from "@/components/box/Box"
import { useTextScale } from "@/components/input/useTextScale"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { TextContent } from "@/components/text/textContent"
import { type StatusVariant, useStatusColors } from "./useStatusColors"

/**
 * The height at a text scale of 1; at 1.5 the pill is 43.5 high.
 */
export const STATUS_HEIGHT = 29
export const DOT_DIAMETER = 4
/**
 * Half the diameter, which makes the dot a circle; change the two together.
 */
export const DOT_RADIUS = 2

export type StatusProps = Omit<PressableProps, "children"> &
  TextContent & {
    variant?: StatusVariant
    /** Lets the pill grow with its label. */
    multiline?: boolean
    removeDot?: boolean
  }

export const Status = ({
  variant = "information",
  tx,
  txOptions,
  text,
  multiline = false,
  removeDot = false,
  ...rest
}: StatusProps) => {
  const { backgroundColor, borderColor, dotColor, labelColor } = useStatusColors(variant)
  const textScale = useTextScale()
  // A single line is cut off when it doesn't fit, since the height leaves no room for a second
  // one.
  const labelProps = multiline
    ? ({ variant: "bodySm" } as const)
    : ({ variant: "bodySmTemp", numberOfLines: 1, lineHeight: 20.8 } as const)

  // The pill is at most as wide as its parent, and the label shrinks within it. Props spread last
  // can override the size and the colours.
  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      height={multiline ? undefined : STATUS_HEIGHT * textScale}
      maxWidth="100%"
      paddingHorizontal="containerPaddingSm"
      paddingVertical="containerPaddingXs"
      backgroundColor={backgroundColor}
      borderColor={borderColor}
      borderWidth={1}
      borderRadius="xs"
      {...rest}
    >
      {!removeDot && (
        <Box backgroundColor={dotColor} marginRight="relatedContentMarginSm" style={styles.dot} />
      )}
      <Text {...{ tx, txOptions, text }} {...labelProps} color={labelColor} flexShrink={1} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  dot: { width: DOT_DIAMETER, height: DOT_DIAMETER, borderRadius: DOT_RADIUS },
})
