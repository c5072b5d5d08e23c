import type { PropsWithChildren } from "react"
import { View } from "react-native"
import { useIsFocused } from "@react-navigation/native"
import { flexStyles } from "@/theme/ThemeIndex"
import { hiddenIf } from "@/utils/hiddenIf"

/**
 * Frames the pages of a top tab navigator. The page beside the one in view can't take the
 * keyboard's focus: the browser would scroll to it, out of the navigator's frame.
 */
export const TopTabPage = ({ children }: PropsWithChildren) => {
  const isFocused = useIsFocused()
  return (
    <View {...hiddenIf(!isFocused)} style={flexStyles.flex}>
      {children}
    </View>
  )
}
