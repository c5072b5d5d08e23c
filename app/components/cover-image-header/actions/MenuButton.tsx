/*
 * Opens a menu with all the actions it is given, those kept out of the quick actions included.
 */
import { ActionButton } from "@/components/button/ActionButton"
import type { MenuItem } from "@/components/menu/MenuConfiguration"
import { useMenu } from "@/components/menu/useMenu"
import type { ActionItem, ActionsConfiguration } from "./ActionItem"

/**
 * Fields are picked by name, so props meant for a button stay out of the menu item.
 */
const toMenuItem = ({ onPress, icon, text, tx, txOptions, toggled }: ActionItem): MenuItem => ({
  onPress,
  icon,
  text,
  tx,
  txOptions,
  toggled,
})

/** Opens all actions in the menu sheet. */
export const MenuButton = ({ items, ...header }: ActionsConfiguration) => (
  <ActionButton
    icon="ellipsis-vertical"
    hitSlop={6}
    onPress={useMenu({ ...header, items: items.map(toMenuItem) })}
  />
)
