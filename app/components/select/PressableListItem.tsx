import { Pressable, type PressableProps } from "@/components/pressable/Pressable"

/** A row to press in sheets and menus. */
export const PressableListItem = ({ backgroundColor = "background", ...rest }: PressableProps) => (
  <Pressable minHeight={48} backgroundColor={backgroundColor} {...rest} />
)
