/*
 * Draws a round button with an icon, or a spinner while loading. A press shows in two ways:
 * `isPressed` recolours the icon, and the styles from `useFeedback` are laid on the disc. `rest`
 * comes after the defaults, so a caller can replace the label or the touch margin, as `BackButton`
 * does, but before the press handlers, which it therefore cannot displace.
 */
import { useState } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import { Icon, type IconName } from "@/components/icon/Icon"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { Spinner } from "@/components/spinner/Spinner"
import { useFeedback } from "@/hooks/useFeedback"
import { getIconButtonName } from "./getIconButtonName"

export const ACTION_BUTTON_DIAMETER = 40
/**
 * Half of the diameter, which makes the button a circle; change the two together.
 */
export const ACTION_BUTTON_RADIUS = 20

/** Its drawing leans to the left. */
const offsets: Partial<Record<IconName, number>> = { "paper-airplane": 1.6 }

export type ActionButtonProps = Omit<PressableProps, "children" | "style"> & {
  icon: IconName
  toggled?: boolean
  loading?: boolean
  style?: StyleProp<ViewStyle>
}

/** A dark disc with a light icon, for headers and cover images. */
export const ActionButton = ({
  icon,
  toggled = false,
  loading = false,
  onPressIn,
  onPressOut,
  style,
  ...rest
}: ActionButtonProps) => {
  const [isPressed, setIsPressed] = useState(false)
  // The caller's handlers are taken out of `rest` and called from here, so the colour is set first
  // and neither side loses its event.
  const { feedback, ...pressHandlers } = useFeedback({
    onPressIn: (event) => {
      setIsPressed(true)
      onPressIn?.(event)
    },
    onPressOut: (event) => {
      setIsPressed(false)
      onPressOut?.(event)
    },
  })

  return (
    <AnimatedPressable
      aria-label={getIconButtonName(icon, toggled)}
      aria-busy={loading}
      width={ACTION_BUTTON_DIAMETER}
      height={ACTION_BUTTON_DIAMETER}
      alignItems="center"
      justifyContent="center"
      backgroundColor="overlayImage"
      hitSlop={6}
      {...rest}
      {...pressHandlers}
      style={[{ borderRadius: ACTION_BUTTON_RADIUS }, feedback, style]}
    >
      {loading ? (
        <Spinner color="iconLight" />
      ) : (
        <Icon
          name={icon}
          solid={toggled}
          color={isPressed || toggled ? "accentPrimary" : "iconLight"}
          style={{ left: offsets[icon] ?? 0 }}
        />
      )}
    </AnimatedPressable>
  )
}
