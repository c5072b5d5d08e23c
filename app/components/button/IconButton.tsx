/*
 * Draws an icon in a pressable, with a round highlight behind it that lights up on a press. A
 * press goes through useIconButtonFeedback, which starts the highlight and then calls the handlers
 * given here; they set `active`, which feeds the icon's colour, and call the owner's. The same
 * path can be played through the reference. A spinner takes the icon's place while loading.
 */
import { forwardRef, useImperativeHandle, useState } from "react"
import type { GestureResponderEvent, StyleProp, ViewStyle } from "react-native"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { DEFAULT_ICON_SIZE, Icon, type IconName } from "@/components/icon/Icon"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Spinner } from "@/components/spinner/Spinner"
import type { ReColor } from "@/theme/ThemeIndex"
import { getIconButtonName } from "./getIconButtonName"
import { touchMargin } from "./touchMargin"
import { type IconButtonVariant, useIconButtonColors } from "./useIconButtonColors"
import { useIconButtonFeedback } from "./useIconButtonFeedback"
import { useStrayPressGuard } from "./useStrayPressGuard"

/** How far the highlight reaches beyond the button. */
const HIGHLIGHT_MARGIN = 8

/** The event is missing when the feedback is played through the button's reference. */
type PressHandler = (event?: GestureResponderEvent) => void

export type IconButtonProps = Omit<
  PressableProps,
  "children" | "disabled" | "onPressIn" | "onPressOut" | "style"
> & {
  name: IconName
  size?: number
  variant?: IconButtonVariant
  toggled?: boolean
  solid?: boolean
  disabled?: boolean
  loading?: boolean
  /**
   * Wins over each colour that the state would give, the disabled one included.
   */
  iconColorOverride?: ReColor
  onPressIn?: PressHandler
  onPressOut?: PressHandler
  style?: StyleProp<ViewStyle>
}

/** Plays the press feedback without a press. */
export type IconButtonHandle = { setActive: (isActive: boolean) => void }

/** A bare icon that shows a soft circle while pressed. */
export const IconButton = forwardRef<IconButtonHandle, IconButtonProps>(
  (
    {
      name,
      size = DEFAULT_ICON_SIZE,
      variant = "primary",
      toggled = false,
      solid = false,
      disabled = false,
      loading = false,
      iconColorOverride,
      onPress,
      onPressIn,
      onPressOut,
      style,
      ...rest
    },
    ref,
  ) => {
    const [active, setActive] = useState(false)
    const { highlight, iconColor } = useIconButtonColors({ active, disabled, toggled, variant })
    // For variants other than the destructive one this is false from the start.
    const isGuarded = useStrayPressGuard(variant === "destructive")
    const color = iconColorOverride ?? iconColor

    const { feedback, ...pressHandlers } = useIconButtonFeedback({
      onPressIn: (event) => {
        setActive(true)
        onPressIn?.(event)
      },
      onPressOut: (event) => {
        setActive(false)
        onPressOut?.(event)
      },
    })
    // With no dependency list the handle is made again on each render, so it calls the latest
    // handlers. The owner's onPressIn and onPressOut run too, without an event; onPress does not.
    useImperativeHandle(ref, () => ({
      setActive: (isActive) => (isActive ? pressHandlers.onPressIn() : pressHandlers.onPressOut()),
    }))

    // `rest` can replace the role, the name and the touch margin, but not the props that follow
    // it. An icon of 24 gets a touch margin of (44 - 24) / 2 = 10, one of 32 gets the least, 8.
    // The highlight of an icon of 24 is 24 + 2 * 8 = 40 wide with a radius of 20, so it stays a
    // circle. Without an action, while loading or while guarded, the button takes no touches.
    return (
      <Pressable
        role="button"
        aria-label={getIconButtonName(name, toggled)}
        aria-busy={loading}
        width={size}
        height={size}
        alignItems="center"
        justifyContent="center"
        hitSlop={touchMargin(size, 8)}
        {...rest}
        {...pressHandlers}
        onPress={onPress}
        disabled={disabled || loading}
        pointerEvents={onPress && !loading && !isGuarded ? undefined : "none"}
        style={[{ borderRadius: size / 2 }, style]}
      >
        <AnimatedBox
          position="absolute"
          top={-HIGHLIGHT_MARGIN}
          left={-HIGHLIGHT_MARGIN}
          width={size + 2 * HIGHLIGHT_MARGIN}
          height={size + 2 * HIGHLIGHT_MARGIN}
          backgroundColor={highlight}
          style={[{ borderRadius: size / 2 + HIGHLIGHT_MARGIN }, feedback]}
        />
        {loading ? (
          <Spinner color={color} size={size} />
        ) : (
          <Icon name={name} size={size} color={color} solid={solid || toggled} />
        )}
      </Pressable>
    )
  },
)
// forwardRef gets an unnamed function, so developer tools take the name from here.
IconButton.displayName = "IconButton"
