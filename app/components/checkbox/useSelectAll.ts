import { useEffect, useReducer } from "react"
import { useFormContext, useWatch } from "react-hook-form"
import { getGroupValue } from "./getGroupValue"

/** The state of a whole group of checkboxes, and a setter for all of them at once. */
export const useSelectAll = (name: string, fieldNames: readonly string[]) => {
  const { getValues, setValue } = useFormContext()
  useWatch({ name })
  // The boxes bring their defaults into the form only when they are drawn, after the group.
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  useEffect(redraw, [redraw])

  const setAll = (value: boolean) =>
    setValue(name, Object.fromEntries(fieldNames.map((fieldName) => [fieldName, value])))
  return [getGroupValue(getValues(name)), setAll] as const
}
