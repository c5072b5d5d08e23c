import type { ViewProps } from "react-native"
import { KeyboardAvoidingView } from "react-native-keyboard-controller"

/** A view whose content stays clear of the keyboard. */
export const KeyboardAvoidingBox = (props: ViewProps) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
)
