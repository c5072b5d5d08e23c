/*
 * Shows the selected option in a field and opens a sheet of options on a press. A row sends its
 * item, or null to clear, through context to choose, which calls onValueChange and changes nothing
 * itself. Only when the owner passes a new selectedValue does the selected option change, and then
 * an effect dismisses the sheet. So an owner that ignores a choice leaves the sheet open.
 */
import { compareStructural } from "mobx"
import { observer } from "mobx-react-lite"
import { useCallback, useEffect, useId, useRef, useState } from "react"
import { useDerivedValue, useSharedValue } from "react-native-reanimated"
import { InputContainer, type InputContainerProps } from "@/components/input/InputContainer"
import type { SheetModalMethods } from "@/components/sheet/SheetModal"
import { Text } from "@/components/text/Text"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { getSelectedOption } from "./getSelectedOption"
import { SelectContextProvider, SelectedOptionProvider } from "./SelectContext"
import { SelectList, type SelectListProps } from "./SelectList"
import { SelectSheet } from "./SelectSheet"

export type SelectProps<Item> = Omit<
  InputContainerProps,
  "aria-label" | "children" | "onPress" | "onBlur" | "onFocus"
> &
  Omit<SelectListProps<Item>, "data"> & {
    "aria-label"?: string
    /**
     * Null, undefined and an empty array all make the field unavailable. An observable array is
     * copied during render, so changes to its items redraw the select.
     */
    data: readonly Item[] | null | undefined
    /** An item, or the resolver of an option. */
    selectedValue?: unknown
    /** Gets the option's value, or else the item; null when the choice is cleared. */
    onValueChange?: (value: unknown) => void
    disableUnselect?: boolean
    headerTx?: TxKeyPath
    headerText?: string
    /**
     * Only "pending" has an effect, and only while the field is unavailable: options already there
     * stay usable without a loading sign.
     */
    status?: OperationStatus
    onFocus?: () => void
    onBlur?: () => void
  }

const SelectBase = <Item,>(props: SelectProps<Item>) => {
  const {
    data,
    optionExtractor,
    selectedValue,
    onValueChange,
    disableUnselect = false,
    enableSearch,
    headerTx,
    headerText,
    itemProps,
    disabled = false,
    status,
    onFocus,
    onBlur,
    "aria-label": ariaLabel,
    ...container
  } = props
  const { label, labelTx, labelTxOptions } = container
  const sheetId = useId()
  const sheet = useRef<SheetModalMethods>(null)
  const isUnavailable = disabled || !data?.length
  const selectedOption = getSelectedOption(selectedValue, data, optionExtractor)
  const hasSelection = Boolean(selectedOption)

  const [isExpanded, setIsExpanded] = useState(false)
  const isFocused = useSharedValue(false)
  // hasSelection is a plain value captured by the worklet, so it must be a dependency, or the
  // field would keep the active state of an earlier render.
  const isActive = useDerivedValue(() => isFocused.value || hasSelection, [hasSelection])

  // What was chosen since the sheet opened: a double press must not clear it again.
  const chosenResolver = useRef<unknown>(undefined)

  const open = () => {
    chosenResolver.current = undefined
    sheet.current?.present()
    isFocused.set(true)
    setIsExpanded(true)
    onFocus?.()
  }
  const dismiss = () => sheet.current?.dismiss()

  // The sheet closes once the owner has taken the choice over.
  const shownResolver = useRef(selectedOption?.resolver)
  useEffect(() => {
    // Runs after every render, so this comparison ends it early when nothing has changed. It
    // compares by structure because an extractor may build a new resolver object each time.
    if (compareStructural(shownResolver.current, selectedOption?.resolver)) return
    // Recorded even while the sheet is closed; otherwise a change from elsewhere would dismiss the
    // sheet right after it next opened.
    shownResolver.current = selectedOption?.resolver
    // One that is closed before it has been open never opens again.
    if (isExpanded) dismiss()
  })

  const latestChoose = useSyncedRef((item: Item | null) => {
    if (item !== null) {
      const option = optionExtractor(item)
      // Must be set before onValueChange, so that a second press finds it. If "vegan" is chosen
      // and then pressed again as the selected row, both resolvers are equal and the null is
      // dropped.
      chosenResolver.current = option.resolver
      onValueChange?.(option.value ?? item)
    } else if (!disableUnselect && !compareStructural(chosenResolver.current, selectedOption?.resolver)) {
      onValueChange?.(null)
    }
  })
  // Keeps the same function across renders, since it is the context's value and a new one would
  // redraw every row. The ref supplies the handler at the time of the press.
  const choose = useCallback((item: unknown) => latestChoose.current(item as Item | null), [latestChoose])

  const labelText = labelTx ? translate(labelTx, labelTxOptions) : label
  const header = headerTx ? translate(headerTx) : headerText
  return (
    <>
      <InputContainer
        disabled={isUnavailable}
        trailingIcon="chevron-down"
        loading={isUnavailable && status === "pending"}
        isActive={isActive}
        onPress={open}
        control={{
          role: "combobox",
          "aria-label": ariaLabel ?? labelText ?? header,
          "aria-expanded": isExpanded,
          "aria-controls": sheetId,
          "aria-valuetext": selectedOption?.label,
        }}
        {...container}
      >
        <Text
          text={selectedOption?.label}
          variant="bodyMd"
          color={isUnavailable ? "inputTextDisabled" : "textPrimary"}
          numberOfLines={1}
          flex={1}
        />
      </InputContainer>
      <SelectSheet
        ref={sheet}
        id={sheetId}
        header={header}
        label={labelText}
        dismiss={dismiss}
        onClose={() => isFocused.set(false)}
        onDismiss={() => {
          // The sheet counts as expanded until it is dismissed, and onBlur waits for the same
          // moment.
          setIsExpanded(false)
          onBlur?.()
        }}
      >
        <SelectContextProvider value={choose}>
          <SelectedOptionProvider value={selectedOption}>
            <SelectList data={[...(data ?? [])]} {...{ optionExtractor, enableSearch, itemProps }} />
          </SelectedOptionProvider>
        </SelectContextProvider>
      </SelectSheet>
    </>
  )
}

/** A field that opens a sheet of options, of which one can be chosen. */
export const Select = observer(SelectBase) as typeof SelectBase
