/*
 * Draws a labelled button in several sizes and variants. `getButtonDimensions` gives the measures
 * and `useButtonColors` the colours; those of the icon and the label are used directly, while the
 * others go into `useButtonFeedback`, which returns the animated style and the press handlers.
 * Loading swaps the content for a spinner, and `disabled`, `loading` and the guard each shut out
 * touches.
 */
import type { StyleProp, ViewStyle } from "react-native"
import { Icon, type IconName } from "@/components/icon/Icon"
import { useTextScale } from "@/components/input/useTextScale"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { Spinner } from "@/components/spinner/Spinner"
import { EmojiText } from "@/components/text/EmojiText"
import type { TextContent } from "@/components/text/textContent"
import { translate } from "@/i18n/I18nIndex"
import { ClockSpinner } from "./ClockSpinner"
import { type ButtonSize, getButtonDimensions } from "./getButtonDimensions"
import { touchMargin } from "./touchMargin"
import { type ButtonVariant, useButtonColors } from "./useButtonColors"
import { useButtonFeedback } from "./useButtonFeedback"
import { useStrayPressGuard } from "./useStrayPressGuard"

/**
 * `l` leaves the size to the icon's own default.
 */
const iconSizes = { s: 20, m: 22, l: undefined }

export type ButtonProps = Omit<PressableProps, "children" | "disabled" | "style"> &
  TextContent & {
    size?: ButtonSize
    variant?: ButtonVariant
    icon?: IconName
    trailingIcon?: IconName
    disabled?: boolean
    loading?: boolean
    /** While loading, a clock instead of the spinner: the wait has a known end. */
    showClockSpinner?: boolean
    style?: StyleProp<ViewStyle>
  }

export const Button = ({
  size = "l",
  variant = "primary",
  tx,
  txOptions,
  text,
  icon,
  trailingIcon,
  disabled = false,
  loading = false,
  showClockSpinner = false,
  onPressIn,
  onPressOut,
  style,
  ...rest
}: ButtonProps) => {
  const { height, radius, minWidth, paddingHorizontal, textVariant } = getButtonDimensions(size)
  // Of the two states, only `disabled` reaches the colours, so a button that is merely loading
  // keeps its usual look.
  const { iconColor, labelColor, ...colors } = useButtonColors({ variant, disabled })
  const { feedback, ...pressHandlers } = useButtonFeedback({
    ...colors,
    scaleX: 0.97,
    onPressIn,
    onPressOut,
  })
  // Called for each variant, as hooks must be; just the destructive one asks to be guarded.
  const isGuarded = useStrayPressGuard(variant === "destructive")
  const takesNoTouches = disabled || loading
  // With enlarged text the fixed height is dropped and only the minimum stays, so a label that
  // wraps can make the button taller.
  const hasLargeText = useTextScale() > 1
  const touchMarginY = touchMargin(height)

  const drawIcon = (name: IconName | undefined) =>
    name && <Icon name={name} color={iconColor} size={iconSizes[size]} />

  // The order of the props matters. The feedback comes last in `style`, so its colours beat the
  // caller's, while the caller can still change the radius. The blocks on touches come after
  // `rest`, so a `pointerEvents` passed in cannot undo them. The label for screen readers is set
  // apart from the text because the text is gone while loading.
  return (
    <AnimatedPressable
      role="button"
      aria-label={tx ? translate(tx, txOptions) : text}
      aria-busy={loading}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      height={hasLargeText ? undefined : height}
      minHeight={height}
      minWidth={minWidth}
      maxWidth="100%"
      paddingHorizontal={paddingHorizontal}
      borderWidth={1}
      gap="relatedContentMargin"
      hitSlop={{ top: touchMarginY, bottom: touchMarginY }}
      style={[{ borderRadius: radius }, style, feedback]}
      onPressIn={pressHandlers.onPressIn}
      onPressOut={pressHandlers.onPressOut}
      {...rest}
      {...(isGuarded && { pointerEvents: "none" })}
      {...(takesNoTouches && { disabled: true, pointerEvents: "none" })}
    >
      {loading ? (
        showClockSpinner ? (
          <ClockSpinner color={iconColor} />
        ) : (
          <Spinner color={iconColor} />
        )
      ) : (
        <>
          {drawIcon(icon)}
          <EmojiText
            {...{ tx, txOptions, text }}
            variant={textVariant}
            color={labelColor}
            textAlign="center"
            textAlignVertical="center"
            height="auto"
            flexShrink={1}
          />
          {drawIcon(trailingIcon)}
        </>
      )}
    </AnimatedPressable>
  )
}
