/*
 * Combines the drawn checkbox with a pressable row, a label and a helper text. The row keeps no
 * value of its own: a press asks for the next value through onValueChange, and the box changes
 * once the parent passes that value back in. The press flag goes from the row's handlers to the
 * drawn box, so touching the label lights up the box too.
 */
import { forwardRef, memo, useImperativeHandle } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import { LinearTransition } from "react-native-reanimated"
import { Box, type BoxProps } from "@/components/box/Box"
import { HelperText, type HelperTextContent } from "@/components/input/HelperText"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import { Text } from "@/components/text/Text"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"
import { Checkbox, type CheckboxValue } from "./Checkbox"
import { LABELED_CHECKBOX_MIN_HEIGHT, labeledCheckboxStyles } from "./checkboxLayout"
import { useCheckboxActive } from "./useCheckboxActive"

const MIN_PRESSABLE_HEIGHT = 24
/** Makes 44 points to touch of the lowest row. */
const DEFAULT_HIT_SLOP = 10

/**
 * What a parent can reach through a ref. setValue takes the same way as a press, so it has no
 * effect where onValueChange isn't given.
 */
export type LabeledCheckboxHandle = {
  value: NonNullable<CheckboxValue>
  setValue: (value: boolean) => void
}

/**
 * The remaining box properties go to the outer box after the defaults here, so a caller can
 * replace the minimum height or the paddings. The style is added to the container style instead of
 * replacing it.
 */
export type LabeledCheckboxProps = Omit<BoxProps, "children" | "style"> &
  HelperTextContent & {
    value?: CheckboxValue
    onValueChange?: (value: boolean) => void
    label?: string
    labelTx?: TxKeyPath
    labelTxOptions?: TxOptions
    disabled?: boolean
    hitSlop?: number
    enableLayoutAnimation?: boolean
    style?: StyleProp<ViewStyle>
  }

const LabeledCheckboxBase = forwardRef<LabeledCheckboxHandle, LabeledCheckboxProps>((props, ref) => {
  const {
    value = false,
    onValueChange,
    label,
    labelTx,
    labelTxOptions,
    error,
    helperText,
    helperTx,
    helperTxOptions,
    disabled = false,
    hitSlop = DEFAULT_HIT_SLOP,
    enableLayoutAnimation = false,
    style,
    "aria-label": ariaLabel,
    ...box
  } = props
  // Without a dependency list the handle is made anew at each render, so it holds the current
  // value and handler.
  useImperativeHandle(ref, () => ({ value, setValue: (next) => onValueChange?.(next) }))
  const { active, ...pressHandlers } = useCheckboxActive()
  // A translation key wins over a plain label. With neither, no text is drawn, and the row needs
  // an aria-label to have a name.
  const labelText = labelTx ? translate(labelTx, labelTxOptions) : label

  // A press turns "partial" and false into true, and true into false, so a half-checked group is
  // first filled up. Screen readers hear "partial" as "mixed". While disabled, the row also lets
  // touches pass by.
  return (
    <Box
      minHeight={LABELED_CHECKBOX_MIN_HEIGHT}
      paddingVertical="containerPaddingSm"
      justifyContent="center"
      alignItems="flex-start"
      style={[labeledCheckboxStyles.container, style]}
      {...box}
    >
      <AnimatedPressable
        role="checkbox"
        aria-label={ariaLabel ?? labelText}
        aria-checked={value === "partial" ? "mixed" : value}
        alignSelf="stretch"
        flexDirection="row"
        alignItems="center"
        minHeight={MIN_PRESSABLE_HEIGHT}
        hitSlop={hitSlop}
        layout={detailSectionTransition(LinearTransition, enableLayoutAnimation)}
        {...pressHandlers}
        onPress={() => onValueChange?.(value === "partial" || !value)}
        {...(disabled && { disabled, pointerEvents: "none" })}
      >
        <Checkbox {...{ value, active, disabled }} />
        {labelText ? (
          <Text
            text={labelText}
            variant="bodyMdTemp"
            color={disabled ? "checkboxDisabled" : "checkboxLabel"}
            numberOfLines={3}
            flexShrink={1}
            style={labeledCheckboxStyles.label}
          />
        ) : null}
      </AnimatedPressable>
      <HelperText {...{ error, helperText, helperTx, helperTxOptions }} marginTop="relatedContentMarginSm" />
    </Box>
  )
})
LabeledCheckboxBase.displayName = "LabeledCheckbox"

/** A row with a checkbox, its label and a line below. */
export const LabeledCheckbox = memo(LabeledCheckboxBase)
