import { useFormContext, useWatch } from "react-hook-form"
import { getGroupValue } from "./getGroupValue"

/** The state of a whole group of checkboxes, and a setter for all of them at once. */
export const useSelectAll = (name: string, fieldNames: readonly string[]) => {
  const { setValue } = useFormContext()
  const group: Record<string, boolean> | undefined = useWatch({ name })
  const setAll = (value: boolean) =>
    setValue(name, Object.fromEntries(fieldNames.map((fieldName) => [fieldName, value])))
  return [getGroupValue(group), setAll] as const
}
