/*
 * Draws a row with an optional icon and a text, in the colours of its variant, which fades in and
 * out as it is mounted and unmounted. `role` stays among the remaining props: it reaches the box
 * and also decides whether the text is announced. For "alert" and "status" an announcement with
 * the same text is drawn beside the visible one.
 */
import { FadeInDown, FadeOutUp } from "react-native-reanimated"
import { AnimatedBox, type AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { Icon, type IconName } from "@/components/icon/Icon"
import { Announcement } from "@/components/text/Announcement"
import { Text } from "@/components/text/Text"
import type { TextContent } from "@/components/text/textContent"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { getStatusBarColors, type StatusBarVariant } from "./getStatusBarColors"

const entering = detailSectionTransition(FadeInDown)
/**
 * Reanimated plays this after the banner has left the React tree, so a parent can simply stop
 * drawing it.
 */
const exiting = detailSectionTransition(FadeOutUp)

/** A timer would be read out each second. */
const isTold = (role: AnimatedBoxProps["role"]) => role === "alert" || role === "status"

export type StatusBarProps = Omit<AnimatedBoxProps, "children"> &
  TextContent & { variant?: StatusBarVariant; icon?: IconName; numberOfLines?: number }

/** A coloured banner with a centred text. */
export const StatusBar = ({
  variant = "info",
  tx,
  txOptions,
  text,
  icon,
  numberOfLines,
  ...rest
}: StatusBarProps) => {
  // The remaining props can still replace the background, but not the text colour, which the icon
  // shares.
  const { backgroundColor, textColor } = getStatusBarColors(variant)
  return (
    <AnimatedBox
      entering={entering}
      exiting={exiting}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      padding="containerPaddingSm"
      zIndex="worm"
      backgroundColor={backgroundColor}
      {...rest}
    >
      {icon && <Icon name={icon} size={20} color={textColor} marginRight="relatedContentMargin" />}
      <Text
        {...{ tx, txOptions, text, numberOfLines }}
        variant="bodySmBoldTemp"
        textAlign="center"
        color={textColor}
      />
      {isTold(rest.role) && <Announcement {...{ tx, txOptions, text }} />}
    </AnimatedBox>
  )
}
