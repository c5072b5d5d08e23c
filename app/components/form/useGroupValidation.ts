import { useRef } from "react"
import { useFormContext } from "react-hook-form"

/** Lets a tick show before the whole group is checked. */
const DELAY = 200

/** Checks a group of fields shortly after one of them has changed. */
export const useGroupValidation = (name: string) => {
  const { trigger } = useFormContext()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  // It goes on when the field leaves the screen: the error may show elsewhere.
  return () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => void trigger(name), DELAY)
  }
}
