import type { PropsWithChildren } from "react"
import { Box, type BoxProps } from "@/components/box/Box"
import type { PressableProps } from "./Pressable"
import { PressableUnderlay } from "./PressableUnderlay"

export type CardPressableProps = PropsWithChildren<
  Omit<BoxProps, "children" | "aria-label"> & {
    "aria-label": string
  } & Pick<PressableProps, "onPress" | "onPressIn" | "onPressOut">
>

/** A finger that only wants to scroll leaves a card alone. */
export const PRESS_DELAY = 80

/**
 * A card that can be pressed and holds buttons of its own. The press area lies beneath the content: screen readers
 * and keyboards reach no button within a button. What of the content is no button lets presses through with
 * `pointerEvents="none"`.
 */
export const CardPressable = ({
  "aria-label": label,
  onPress,
  onPressIn,
  onPressOut,
  children,
  ...layout
}: CardPressableProps) => (
  <Box {...layout}>
    <PressableUnderlay
      aria-label={label}
      unstable_pressDelay={PRESS_DELAY}
      {...{ onPress, onPressIn, onPressOut }}
    />
    {children}
  </Box>
)
