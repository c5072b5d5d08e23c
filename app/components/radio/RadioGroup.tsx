/*
 * Renders options inside a detail group and hands one change function down to them through
 * context. A press travels from a field through that context to the holder's `onValueChange`, and
 * the selection comes back as `selectedValue`, since the group keeps none of its own.
 */
import { useCallback } from "react"
import { DetailGroup, type DetailGroupProps } from "@/components/detail-group/DetailGroup"
import { HelperText, type HelperTextContent } from "@/components/input/HelperText"
import { translate } from "@/i18n/I18nIndex"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { RadioGroupContextProvider } from "./RadioGroupContext"
import { RadioGroupField } from "./RadioGroupField"
import type { RadioOption } from "./RadioOption"

export type RadioGroupProps<Value> = Omit<DetailGroupProps, "children"> &
  HelperTextContent & {
    options: readonly RadioOption<Value>[]
    selectedValue?: Value | null
    onValueChange?: (value: Value) => void
  }

/**
 * An option whose own value is null, undefined or an empty string therefore never shows as
 * selected, while 0 and false can.
 */
const isEmpty = (value: unknown) => value === undefined || value === null || value === ""

/** A short list of options, of which one can be selected. */
export const RadioGroup = <Value,>(props: RadioGroupProps<Value>) => {
  const { options, selectedValue, onValueChange, error, helperText, helperTx, helperTxOptions, ...rest } =
    props
  // These stay in `rest` as well, so the detail group still gets its title while the group reuses
  // it as the label.
  const { title, titleTx, titleTxOptions } = rest
  const latestChange = useSyncedRef(onValueChange)
  // Depends on the ref and not on the handler, so a new `onValueChange` doesn't change the context
  // value and rerender the memoised fields.
  const changeValue = useCallback((value: unknown) => latestChange.current?.(value as Value), [latestChange])

  return (
    <RadioGroupContextProvider value={changeValue}>
      <DetailGroup
        role="radiogroup"
        aria-label={titleTx ? translate(titleTx, titleTxOptions) : title}
        paddingTop="containerPaddingSm"
        gap="relatedContentMargin"
        {...rest}
      >
        {options.map((option, index) => (
          <RadioGroupField
            key={index}
            option={option as RadioOption}
            selected={!isEmpty(selectedValue) && selectedValue === option.value}
          />
        ))}
        <HelperText {...{ error, helperText, helperTx, helperTxOptions }} />
      </DetailGroup>
    </RadioGroupContextProvider>
  )
}
