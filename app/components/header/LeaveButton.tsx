import { useContext } from "react"
import { NavigationContext } from "@react-navigation/native"
import { IconButton } from "@/components/button/IconButton"
import { HEADER_ICON_HIT_SLOP } from "@/theme/ThemeIndex"

export type LeaveButtonProps = { modal?: boolean; onLeave?: () => void }

/** Leaves the screen. Outside a navigator there is nothing to leave. */
export const LeaveButton = ({ modal = false, onLeave }: LeaveButtonProps) => {
  const navigation = useContext(NavigationContext)
  if (!navigation) return null

  return (
    <IconButton
      name={modal ? "arrow-down" : "chevron-left"}
      hitSlop={HEADER_ICON_HIT_SLOP}
      onPress={() => {
        // What lies beneath must not close with a second press.
        if (!navigation.isFocused()) return
        onLeave?.()
        navigation.goBack()
      }}
    />
  )
}
