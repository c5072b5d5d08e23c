/*
 * Sets a bare text field inside the shared input container and joins the two. Props about the text
 * go to the inner field, the remaining ones to the container, and `disabled` reaches both. The
 * forwarded ref is the container's, while an inner ref lets a press on the container focus the
 * field.
 */
import { forwardRef, useRef } from "react"
import type { TextInput, View } from "react-native"
import { SEARCH_INPUT_HEIGHT } from "@/theme/ThemeIndex"
import { InputContainer, type InputContainerProps } from "./InputContainer"
import { inputTextStyle } from "./inputTextStyle"
import { TextField, type TextFieldProps } from "./TextField"

export type ChatFieldProps = Omit<InputContainerProps, "children"> &
  Pick<
    TextFieldProps,
    | "inBottomSheet"
    | "maxLength"
    | "onChangeText"
    | "placeholder"
    | "placeholderTx"
    | "placeholderTxOptions"
    | "value"
  >

/** A low field without a label, for replies. */
export const ChatField = forwardRef<View, ChatFieldProps>((props, ref) => {
  // What isn't taken out here is spread over the container's own props. `onPress` has to be taken
  // out, or it would replace the handler that focuses the field.
  const {
    value,
    onChangeText,
    maxLength,
    placeholder,
    placeholderTx,
    placeholderTxOptions,
    inBottomSheet,
    disabled = false,
    onPress,
    ...rest
  } = props
  const field = useRef<TextInput>(null)

  return (
    <InputContainer
      ref={ref}
      buttonHeight={SEARCH_INPUT_HEIGHT}
      disabled={disabled}
      onPress={(event) => {
        onPress?.(event)
        field.current?.focus()
      }}
      {...rest}
    >
      <TextField
        ref={field}
        {...{ value, onChangeText, maxLength, inBottomSheet }}
        {...{ placeholder, placeholderTx, placeholderTxOptions }}
        placeholderColor="inputLabel"
        returnKeyType="done"
        editable={!disabled}
        tabIndex={disabled ? -1 : undefined}
        style={inputTextStyle(disabled)}
      />
    </InputContainer>
  )
})
// The arrow function given to `forwardRef` has no name that developer tools could show.
ChatField.displayName = "ChatField"
