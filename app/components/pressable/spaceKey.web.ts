import type { KeyboardEvent } from "react"
import type { PressableProps } from "react-native"

const pressedByThemselves = [undefined, "button", "link"]

/** The Space key presses tabs, switches, checkboxes and the like; buttons take it by themselves. */
export const spaceKey = ({ role, disabled, onPress }: PressableProps): object => {
  if (pressedByThemselves.includes(role) || disabled || !onPress) return {}
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== " " || event.repeat) return
      event.preventDefault() // scrolls the page otherwise
      onPress(event as never)
    },
  }
}
