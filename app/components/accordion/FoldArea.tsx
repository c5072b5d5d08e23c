import { Pressable, type PressableProps } from "@/components/pressable/Pressable"

/**
 * Takes the presses all over a section that folds. Its header is the button that the keyboard and screen readers
 * find, since what is inside a button, such as a link, can't be reached.
 */
export const FoldArea = (props: PressableProps) => (
  <Pressable role={undefined} accessible={false} tabIndex={-1} {...props} />
)
