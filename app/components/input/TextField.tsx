/*
 * Wraps the text input with theme colours, translated texts and a name for screen readers. The
 * order of the props matters: a caller can replace claimsTouches, but not what follows the spread.
 * The caller's style comes last, so the size of 16 from inputTextStyle wins over the 14 set here.
 */
import { forwardRef } from "react"
import { StyleSheet, TextInput, type TextInputProps } from "react-native"
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"
import { BottomSheetTextInput } from "@/platform/bottomSheet/BottomSheetTextInput"
import { type ReColor, useTheme } from "@/theme/ThemeIndex"
import { claimsTouches } from "./fieldFocus"
import { installFieldStyles } from "./installFieldStyles"
import { MAX_TEXT_SCALE } from "./useTextScale"

// Runs once, when the module loads. On the web each call adds a style element to the page, so it
// doesn't belong in the component.
installFieldStyles()

export type TextFieldProps = TextInputProps & {
  placeholderTx?: TxKeyPath
  placeholderTxOptions?: TxOptions
  placeholderColor?: ReColor
  returnKeyLabelTx?: TxKeyPath
  inBottomSheet?: boolean
}

/** The text input inside all fields, without a frame. */
export const TextField = forwardRef<TextInput, TextFieldProps>((props, ref) => {
  const {
    placeholder,
    placeholderTx,
    placeholderTxOptions,
    placeholderColor = "textSecondary",
    returnKeyLabel,
    returnKeyLabelTx,
    inBottomSheet = false,
    style,
    ...rest
  } = props
  const { colors } = useTheme()
  // Where these are two different components, changing inBottomSheet on a mounted field makes
  // React mount a new one, and text that only the field held is lost.
  const Field = (inBottomSheet ? BottomSheetTextInput : TextInput) as typeof TextInput
  // The key wins over the plain text. The result is both the placeholder and, without an
  // aria-label, the field's name.
  const placeholderText = placeholderTx ? translate(placeholderTx, placeholderTxOptions) : placeholder
  return (
    <Field
      ref={ref}
      maxFontSizeMultiplier={MAX_TEXT_SCALE}
      {...claimsTouches}
      {...rest}
      // The placeholder goes with the first letter, and a name that is only read there with it.
      aria-label={rest["aria-label"] ?? placeholderText}
      placeholder={placeholderText}
      placeholderTextColor={colors[placeholderColor]}
      returnKeyLabel={returnKeyLabelTx ? translate(returnKeyLabelTx) : returnKeyLabel}
      underlineColorAndroid="transparent"
      style={[styles.field, { color: colors.textPrimary }, style]}
    />
  )
})
TextField.displayName = "TextField"

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: "100%",
    padding: 0,
    fontFamily: "RobotoFlex-Body",
    fontSize: 14,
    lineHeight: 16.8,
    includeFontPadding: false,
  },
})
