/*
 * Turns typing into searches: a text is reported at once and searched for after a pause, while an
 * empty one is searched for immediately. Typing, clearing and the removal of the screen all go
 * through changeText, which keeps the timer and the clear button in step. The text itself lives in
 * the native field. State holds only whether there is text and whether the field has the focus,
 * which decides who gets the next touch.
 */
import { forwardRef, useEffect, useImperativeHandle, useRef, useState } from "react"
import { type GestureResponderEvent, type TextInput } from "react-native"
import { Box } from "@/components/box/Box"
import { translate } from "@/i18n/I18nIndex"
import { SEARCH_INPUT_HEIGHT } from "@/theme/ThemeIndex"
import { steadyView } from "@/utils/steadyView"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { leavesTouchesToFrame } from "./fieldFocus"
import { InputContainer, type InputContainerProps } from "./InputContainer"
import { inputTextStyle } from "./inputTextStyle"
import { TextField, type TextFieldProps } from "./TextField"

const SEARCH_DELAY = 350

export type SearchFieldHandle = {
  focus: () => void
  blur: () => void
  isFocused: () => boolean
  clear: () => void
}

type SearchPressEvent = GestureResponderEvent & {
  /** Keeps the field from taking the focus. */
  disableDefault: () => void
}

export type SearchFieldProps = Omit<InputContainerProps, "children" | "onPress"> &
  Pick<TextFieldProps, "inBottomSheet" | "placeholder" | "placeholderTx" | "placeholderTxOptions"> & {
    /** Gets the text once the typing pauses, and the empty text at once. */
    onSearch?: (text: string) => void
    /** Gets each text that isn't empty, as typed. */
    onDirty?: (text: string) => void
    onPress?: (event: SearchPressEvent) => void
  }

export const SearchField = forwardRef<SearchFieldHandle, SearchFieldProps>((props, ref) => {
  const {
    onSearch,
    onDirty,
    onClear,
    onPress,
    placeholder,
    placeholderTx,
    placeholderTxOptions,
    disabled = false,
    inBottomSheet,
    ...rest
  } = props
  const field = useRef<TextInput>(null)
  // Holds one timer at most, as changeText stops the old one before it starts another. A ref,
  // because a change here needs no render.
  const pendingSearch = useRef<ReturnType<typeof setTimeout>>(undefined)
  // The timer calls through this ref, so it takes the handler found there when it fires, not the
  // one from the render in which the text was typed.
  const search = useSyncedRef(onSearch)
  const [isDirty, setIsDirty] = useState(false)
  const [isFocused, setIsFocused] = useState(false)

  const changeText = (text: string) => {
    // Has to come before the return for empty text. Otherwise "spring", typed and then erased,
    // would still be searched for after the empty text.
    clearTimeout(pendingSearch.current)
    setIsDirty(text !== "")
    if (!text) return search.current?.("")
    onDirty?.(text)
    // Trimmed only here: onDirty gets " sp " and onSearch "sp". Spaces alone count as text, so
    // they show the clear button and search for "" after the delay.
    pendingSearch.current = setTimeout(() => search.current?.(text.trim()), SEARCH_DELAY)
  }
  const clear = () => {
    onClear?.()
    field.current?.clear()
    // Called directly, so that the timer stops, the button goes and the owner hears of the empty
    // text without waiting for the field to report a change.
    changeText("")
  }

  // Ends the search for an owner that outlives the screen, even if nothing was typed.
  useNavigationEvents("remove", () => changeText(""))
  // An unmount by itself only stops the timer and calls nobody.
  useEffect(() => () => clearTimeout(pendingSearch.current), [])

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    isFocused: () => Boolean(field.current?.isFocused()),
    clear,
  }))

  const press = (event: GestureResponderEvent) => {
    let takesFocus = true
    const disableDefault = () => {
      takesFocus = false
    }
    // The method is added to the event itself. It works only while onPress runs, because
    // takesFocus is read as soon as that returns; a call after an await comes too late.
    onPress?.(Object.assign(event, { disableDefault }))
    if (takesFocus) field.current?.focus()
  }

  return (
    <InputContainer
      buttonHeight={SEARCH_INPUT_HEIGHT}
      icon="magnifying-glass"
      backgroundColor="background"
      disabled={disabled}
      onClear={isDirty ? clear : undefined}
      onPress={press}
      {...rest}
    >
      {/* The first press is the frame's; the next ones move the cursor. */}
      <Box flex={1} {...steadyView} {...(!isFocused && leavesTouchesToFrame)}>
        <TextField
          ref={field}
          aria-label={placeholder || placeholderTx ? undefined : translate("accessibility.search")}
          {...{ placeholder, placeholderTx, placeholderTxOptions, inBottomSheet }}
          placeholderColor="inputLabel"
          autoCorrect={false}
          autoComplete="off"
          autoCapitalize="none"
          editable={!disabled}
          tabIndex={disabled ? -1 : undefined}
          onChangeText={changeText}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={inputTextStyle(disabled)}
        />
      </Box>
    </InputContainer>
  )
})
SearchField.displayName = "SearchField"
