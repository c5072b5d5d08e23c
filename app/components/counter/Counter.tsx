/*
 * Draws a column of a plus button, the number and a minus button. It keeps no state: a press only
 * calls back, and the number changes once the owner passes a new count. Further box props come
 * after the defaults, so they can override them, pointerEvents included.
 */
import { forwardRef } from "react"
import type { View } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"
import { IconButton } from "@/components/button/IconButton"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import { steadyView } from "@/utils/steadyView"

export type CounterProps = Omit<BoxProps, "children"> & {
  count?: number
  onIncrement?: () => void
  onDecrement?: () => void
  /**
   * Blocks both buttons at once and greys the number; no prop disables just one direction, so a
   * limit at one end has to be handled in the callbacks.
   */
  disabled?: boolean
}

/** A count between a plus and a minus. It knows no bounds: its owner disables it. */
export const Counter = forwardRef<View, CounterProps>(
  ({ count = 0, onIncrement, onDecrement, disabled = false, ...rest }, ref) => (
    <Box
      ref={ref}
      width={32}
      height={104}
      alignItems="center"
      justifyContent="space-between"
      {...steadyView}
      pointerEvents={disabled ? "none" : "auto"}
      {...rest}
    >
      <IconButton
        name="plus-circle"
        aria-label={translate("accessibility.increase")}
        disabled={disabled}
        onPress={onIncrement}
      />
      <Text
        aria-live="polite"
        text={String(count)}
        variant="bodyLg"
        numberOfLines={1}
        color={disabled ? "counterPrimaryCountLabelDisabled" : "textPrimary"}
      />
      <IconButton
        name="minus-circle"
        aria-label={translate("accessibility.decrease")}
        disabled={disabled}
        onPress={onDecrement}
      />
    </Box>
  ),
)
Counter.displayName = "Counter"
