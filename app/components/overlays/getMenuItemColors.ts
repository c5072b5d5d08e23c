/*
 * Picks the icon and label colours of a menu item from its variant and its toggled state.
 */
import type { MenuItemVariant } from "@/components/menu/MenuConfiguration"
import type { ReColor } from "@/theme/ThemeIndex"

type MenuItemColors = { iconColor: ReColor; labelColor: ReColor }

const colorsAtRest: Record<MenuItemVariant, MenuItemColors> = {
  neutral: { iconColor: "icon", labelColor: "textPrimary" },
  destructive: { iconColor: "textAlert", labelColor: "textAlert" },
}

/**
 * Toggled wins over the variant: a destructive item that is toggled loses its alert colours.
 */
export const getMenuItemColors = (variant: MenuItemVariant, toggled: boolean): MenuItemColors =>
  toggled ? { iconColor: "accentPrimary", labelColor: "textPrimary" } : colorsAtRest[variant]
