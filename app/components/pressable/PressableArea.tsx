import { Pressable, type PressableProps } from "./Pressable"

/**
 * Takes the presses all over a section that a button in it or beside it opens too. That button is what the keyboard
 * and screen readers find, since what is inside a button, such as a link, can't be reached.
 */
export const PressableArea = (props: PressableProps) => (
  <Pressable role={undefined} accessible={false} tabIndex={-1} {...props} />
)
