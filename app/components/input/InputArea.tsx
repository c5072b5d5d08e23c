/*
 * Turns Input into a multiline field whose text area is sized from the frame's height. The
 * undefined onClear replaces the one Input makes, so there is no clear button unless the owner
 * passes a handler.
 */
import { forwardRef } from "react"
import { StyleSheet } from "react-native"
import { Input, type InputHandle, type InputProps } from "./Input"
import { PADDING_VERTICAL } from "./inputLayout"
import { useTextScale } from "./useTextScale"

const DEFAULT_HEIGHT = 131

/** A text input of several lines. */
export const InputArea = forwardRef<InputHandle, Omit<InputProps, "multiline">>(
  ({ buttonHeight = DEFAULT_HEIGHT, textFieldStyle, ...rest }, ref) => {
    // The frame scales the whole of buttonHeight, so the padding comes off before scaling here: at
    // a text scale of 1.5 the frame of 131 becomes 196.5, and the text gets 1.5 times what the
    // padding left.
    const height = (buttonHeight - PADDING_VERTICAL) * useTextScale()
    return (
      <Input
        ref={ref}
        multiline
        buttonHeight={buttonHeight}
        onClear={undefined}
        textFieldStyle={[styles.text, { height }, textFieldStyle]}
        {...rest}
      />
    )
  },
)
InputArea.displayName = "InputArea"

const styles = StyleSheet.create({ text: { textAlignVertical: "top" } })
