import type { KeyboardEvent } from "react"
import type { PressableProps } from "react-native"

/** Buttons take both keys by themselves, and what isn't a link or button takes Enter. */
const getMissingKey = (role: PressableProps["role"]) => {
  if (role === undefined || role === "button") return undefined
  return role === "link" ? "Enter" : " "
}

/** Presses links by Enter, and tabs, switches, checkboxes and the like by Space. */
export const keyPress = ({ role, disabled, onPress }: PressableProps): object => {
  const key = getMissingKey(role)
  if (!key || disabled || !onPress) return {}
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== key || event.repeat) return
      event.preventDefault() // scrolls the page otherwise
      onPress(event as never)
    },
  }
}
