/*
 * Lays out one option as a pressable row, with the ring beside the label and the helper text.
 * `useRadioButtonActive` gives a press flag and the handlers that go with it: the handlers go to
 * the row and the flag to `Radio`, so that the ring responds to a press anywhere on the row. The
 * row carries the role, the checked state and the spoken name, because the ring is hidden from
 * screen readers.
 */
import { memo } from "react"
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native"
import { LinearTransition } from "react-native-reanimated"
import { Box, type BoxProps } from "@/components/box/Box"
import { HelperText } from "@/components/input/HelperText"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { waitsForSpace } from "@/components/pressable/waitsForSpace"
import { Text } from "@/components/text/Text"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { Radio } from "./Radio"
import type { RadioOption } from "./RadioOption"
import { RADIO_BUTTON_LABEL_LINE_HEIGHT, RADIO_BUTTON_MIN_HEIGHT } from "./radioLayout"
import { useRadioButtonActive } from "./useRadioButtonActive"

/**
 * The component is memoised by shallow comparison: an `option` or `onPress` made anew by the
 * parent draws the row again.
 */
export type RadioButtonProps = Omit<BoxProps, "children" | "style"> &
  Pick<PressableProps, "onPress" | "hitSlop"> & {
    option: RadioOption
    selected?: boolean
    /**
     * Spread last onto the row, with `pointerEvents` set to "none", so that no earlier prop can
     * undo it.
     */
    disabled?: boolean
    enableLayoutAnimation?: boolean
    /**
     * Comes after the container's own style, and can replace its side padding of 11.
     */
    style?: StyleProp<ViewStyle>
  }

/** A row with a radio button, its label and the option's own line. */
export const RadioButton = memo((props: RadioButtonProps) => {
  const {
    option,
    selected = false,
    disabled = false,
    onPress,
    hitSlop = 12,
    enableLayoutAnimation = false,
    style,
    ...box
  } = props
  // `active` is taken out because it belongs to the ring. The rest is spread before `onPress`, so
  // the caller's handler is the one that counts.
  const { active, ...pressHandlers } = useRadioButtonActive()
  // The spoken name joins what there is: "Near" and "Within 5 km" give "Near, Within 5 km", and a
  // label alone gets no trailing comma.
  return (
    <Box
      minHeight={RADIO_BUTTON_MIN_HEIGHT}
      paddingVertical="containerPaddingSm"
      justifyContent="center"
      alignItems="flex-start"
      style={[styles.container, style]}
      {...box}
    >
      <AnimatedPressable
        role="radio"
        {...(option.asksFirst && waitsForSpace)}
        aria-label={[option.label, option.helperText].filter(Boolean).join(", ")}
        aria-checked={selected}
        alignSelf="stretch"
        flexDirection="row"
        alignItems="flex-start"
        hitSlop={hitSlop}
        layout={detailSectionTransition(LinearTransition, enableLayoutAnimation)}
        {...pressHandlers}
        onPress={onPress}
        {...(disabled && { disabled, pointerEvents: "none" })}
      >
        <Box height={RADIO_BUTTON_LABEL_LINE_HEIGHT} justifyContent="center">
          <Radio {...{ selected, active, disabled }} />
        </Box>
        <Box flex={1} style={styles.labels}>
          <Text
            text={option.label}
            variant="bodyMd"
            lineHeight={RADIO_BUTTON_LABEL_LINE_HEIGHT}
            color={disabled ? "checkboxDisabled" : "checkboxLabel"}
            numberOfLines={3}
          />
          <HelperText helperText={option.helperText} disabled={disabled} />
        </Box>
      </AnimatedPressable>
    </Box>
  )
})
RadioButton.displayName = "RadioButton"

const styles = StyleSheet.create({ container: { paddingHorizontal: 11 }, labels: { marginLeft: 11 } })
