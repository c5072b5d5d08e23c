/*
 * Draws one item of a menu and runs its action. A press closes the sheet first, and the item's own
 * onPress follows only if that press was the one that closed it.
 */
import type { MenuItem } from "@/components/menu/MenuConfiguration"
import { Icon } from "@/components/icon/Icon"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import { Text } from "@/components/text/Text"
import { useFeedback } from "@/hooks/useFeedback"
import { getMenuItemColors } from "./getMenuItemColors"
import { useCloseMenu } from "./useCloseMenu"

export const MenuButton = ({
  icon,
  tx,
  txOptions,
  text,
  toggled = false,
  variant = "neutral",
  style,
  onPress,
  ...rest
}: MenuItem) => {
  // Outside a menu sheet the context's default answers true, so the button still acts there.
  const closeMenu = useCloseMenu()
  const { feedback, onPressIn, onPressOut } = useFeedback({ scale: 0.99 })
  // A toggled item shows it three ways: in these colours, in the solid icon and in aria-selected,
  // which is left out rather than false when the item isn't toggled.
  const { iconColor, labelColor } = getMenuItemColors(variant, toggled)
  return (
    <AnimatedPressable
      role="button"
      aria-selected={toggled || undefined}
      flexDirection="row"
      alignItems="center"
      minHeight={44}
      paddingVertical="containerPaddingSm"
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      {...rest}
      style={[style, feedback]}
      onPress={(event) => {
        // The items of a closing menu can still be reached for a moment.
        if (closeMenu()) onPress?.(event)
      }}
    >
      {icon && <Icon name={icon} solid={toggled} color={iconColor} marginRight="relatedContentMarginLg" />}
      <Text {...{ tx, txOptions, text }} variant="bodyMdTemp" color={labelColor} flexShrink={1} />
    </AnimatedPressable>
  )
}
