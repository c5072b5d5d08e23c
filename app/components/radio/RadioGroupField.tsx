/*
 * Draws one option as a radio button and, when pressed, sends its value to the group through the
 * context. The option's own handler runs first.
 */
import { memo } from "react"
import { RadioButton } from "./RadioButton"
import { useRadioGroupContext } from "./RadioGroupContext"
import type { RadioOption } from "./RadioOption"

const HIT_SLOP = 14

type RadioGroupFieldProps = { option: RadioOption; selected: boolean }

/** An option of a group, which can veto or postpone that it is selected. */
export const RadioGroupField = memo(({ option, selected }: RadioGroupFieldProps) => {
  // Undefined outside a group; a press then still runs the option's `onPress` but selects nothing.
  const changeValue = useRadioGroupContext()

  const press = () => {
    const runDefault = () => changeValue?.(option.value)
    let isPrevented = false
    const preventDefault = () => {
      isPrevented = true
    }
    option.onPress?.({ preventDefault, runDefault })
    // A handler that asks a question calls `preventDefault` at once and keeps `runDefault` for
    // later.
    if (!isPrevented) runDefault()
  }

  return (
    <RadioButton
      option={option}
      selected={selected}
      disabled={option.disabled}
      hitSlop={HIT_SLOP}
      onPress={press}
    />
  )
})
RadioGroupField.displayName = "RadioGroupField"
