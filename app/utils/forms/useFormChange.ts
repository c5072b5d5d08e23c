import { useEffect } from "react"
import type { FieldValues, UseFormReturn } from "react-hook-form"
import { useEvent } from "../useEvent"

/**
 * Calls back when the form is opened and at each change to it: how an earlier try has failed would otherwise greet the
 * next visitor, or stand beside what is wrong now.
 */
export const useFormChange = <Fields extends FieldValues, Context, Answers>(
  { watch }: UseFormReturn<Fields, Context, Answers>,
  onChange: () => void,
) => {
  const callBack = useEvent(onChange)
  useEffect(() => {
    callBack()
    const { unsubscribe } = watch(() => callBack())
    return unsubscribe
  }, [watch, callBack])
}
