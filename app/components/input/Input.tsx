/*
 * Joins a TextField to the frame from InputContainer, with or without a value from the owner. The
 * field's events write two shared values, isFocused and hasOwnText; the border and the raised
 * label follow them without a new render. A press on the frame and a call to focus on the handle
 * end in the same function. Props that aren't taken out here are spread onto the frame last, so an
 * owner's onClear, even an undefined one, replaces the one made here.
 */
import { forwardRef, useId, useImperativeHandle, useRef } from "react"
import { type StyleProp, type TextInput, type TextStyle, type View } from "react-native"
import { useDerivedValue, useSharedValue } from "react-native-reanimated"
import { translate } from "@/i18n/I18nIndex"
import { InputContainer, type InputContainerProps } from "./InputContainer"
import { inputTextStyle } from "./inputTextStyle"
import { TextField, type TextFieldProps } from "./TextField"

export type InputHandle = { focus: () => void; container: View | null }

export type InputProps = Omit<
  InputContainerProps,
  "aria-label" | "children" | "isActive" | "isFocused" | "control" | "lineId"
> &
  Pick<
    TextFieldProps,
    | "autoCapitalize"
    | "autoComplete"
    | "autoFocus"
    | "blurOnSubmit"
    | "defaultValue"
    | "keyboardType"
    | "maxLength"
    | "onBlur"
    | "onChangeText"
    | "onContentSizeChange"
    | "onFocus"
    | "onKeyPress"
    | "onSubmitEditing"
    | "placeholder"
    | "placeholderTx"
    | "placeholderTxOptions"
    | "returnKeyLabel"
    | "returnKeyLabelTx"
    | "returnKeyType"
    | "secureTextEntry"
    | "value"
  > & { "aria-label"?: string; textFieldStyle?: StyleProp<TextStyle> }

export const Input = forwardRef<InputHandle, InputProps>((props, ref) => {
  const {
    autoCapitalize,
    autoComplete,
    autoFocus,
    blurOnSubmit,
    defaultValue = "",
    keyboardType,
    maxLength,
    onBlur,
    onChangeText,
    onContentSizeChange,
    onFocus,
    onKeyPress,
    onSubmitEditing,
    placeholder,
    placeholderTx,
    placeholderTxOptions,
    returnKeyLabel,
    returnKeyLabelTx,
    returnKeyType,
    secureTextEntry,
    value,
    textFieldStyle,
    label,
    labelTx,
    multiline,
    disabled = false,
    onPress,
    "aria-label": ariaLabel,
    ...rest
  } = props
  const container = useRef<View>(null)
  const field = useRef<TextInput>(null)
  const focus = () => field.current?.focus()
  useImperativeHandle(ref, () => ({
    focus,
    // A getter, so the ref is read when somebody asks: it is null until the frame is mounted, and
    // a copy taken earlier could stay null.
    get container() {
      return container.current
    },
  }))

  const isFocused = useSharedValue(false)
  const hasOwnText = useSharedValue(false)
  // An empty string still counts as controlled. Only undefined leaves the text to the field, which
  // then gets defaultValue instead of value.
  const isControlled = value !== undefined
  // In an uncontrolled field without a default, typing "a" sets hasOwnText, so the label stays
  // raised after the blur. In a controlled field typed text counts only once it comes back as
  // value: an owner that keeps "" lets the label sink.
  const isActive = useDerivedValue(
    () => isFocused.value || Boolean(value || defaultValue) || (!isControlled && hasOwnText.value),
    [value, defaultValue],
  )

  // The frame puts this id on the line below, and the field names it in aria-describedby, so both
  // must get the same one.
  const lineId = useId()
  // Needed here as well as in the frame: it names the field where no aria-label is given, and a
  // field that has it gets no placeholder.
  const labelText = labelTx ? translate(labelTx, rest.labelTxOptions) : label
  // Tells the owner of the empty text itself. It is offered only for a value that isn't empty, so
  // the field is controlled and hasOwnText needn't be reset.
  const clear = () => {
    field.current?.clear()
    onChangeText?.("")
  }

  return (
    <InputContainer
      ref={container}
      {...{ isActive, isFocused, label, labelTx, multiline, disabled, lineId }}
      onPress={(event) => {
        // The owner's handler runs first, and the focus follows whatever it does.
        onPress?.(event)
        focus()
      }}
      onClear={value && !disabled ? clear : undefined}
      {...rest}
    >
      <TextField
        ref={field}
        {...{ autoCapitalize, autoComplete, autoFocus, blurOnSubmit, keyboardType, maxLength, multiline }}
        {...{ onContentSizeChange, onKeyPress, onSubmitEditing }}
        {...{ returnKeyLabel, returnKeyLabelTx, returnKeyType, secureTextEntry }}
        {...(isControlled ? { value } : { defaultValue })}
        {...(!labelText && { placeholder, placeholderTx, placeholderTxOptions })}
        aria-label={ariaLabel ?? labelText}
        accessibilityHint={rest.error}
        {...{ "aria-invalid": Boolean(rest.error), "aria-describedby": lineId }}
        editable={!disabled}
        tabIndex={disabled ? -1 : undefined}
        onChangeText={(text) => {
          hasOwnText.set(text !== "")
          onChangeText?.(text)
        }}
        onFocus={(event) => {
          onFocus?.(event)
          isFocused.set(true)
        }}
        onBlur={(event) => {
          onBlur?.(event)
          isFocused.set(false)
        }}
        style={[inputTextStyle(disabled), textFieldStyle]}
      />
    </InputContainer>
  )
})
Input.displayName = "Input"
