import type { PressableProps } from "react-native"

/** What browsers call a control's state otherwise than phones do. */
export const browserState = (props: PressableProps): object => {
  const { role = "button", "aria-selected": isOn } = props
  // Only tabs and the like are selected: a button that is on is pressed.
  if (role === "button" && typeof isOn === "boolean")
    return { "aria-selected": undefined, "aria-pressed": isOn }
  // Its text is its value.
  if (role === "combobox") return { "aria-valuetext": undefined }
  return {}
}
