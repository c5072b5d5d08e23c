import type { ActionButtonProps } from "@/components/button/ActionButton"
import type { MenuConfiguration } from "@/components/menu/MenuConfiguration"
import type { TextContent } from "@/components/text/textContent"

/** An action of a screen, as a button in its header and as an item of the header's menu. */
export type ActionItem = ActionButtonProps &
  TextContent & {
    /** Shows it in the menu only. */
    excludeFromQuickActions?: boolean
  }

export type ActionsConfiguration = Omit<MenuConfiguration, "items"> & { items: ActionItem[] }
