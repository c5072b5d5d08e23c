/*
 * Finds the translated spoken name for an icon through a table of translation keys.
 */
import type { IconName } from "@/components/icon/Icon"
import { translate, type TxKeyPath } from "@/i18n/I18nIndex"

/**
 * Partial, as an icon need not have an entry; several icons may share one name.
 */
const names: Partial<Record<IconName, TxKeyPath>> = {
  "arrow-down": "accessibility.back",
  "arrow-left": "accessibility.back",
  bell: "accessibility.notifications",
  "bell-alert": "accessibility.notifications",
  bookmark: "accessibility.save",
  "chevron-left": "accessibility.back",
  "cog-6-tooth": "accessibility.settings",
  "ellipsis-horizontal": "accessibility.menu",
  "ellipsis-vertical": "accessibility.menu",
  funnel: "accessibility.filter",
  "magnifying-glass": "accessibility.search",
  "paper-airplane": "accessibility.send",
  "qr-code": "accessibility.scan",
  share: "accessibility.share",
  user: "accessibility.profile",
  "x-circle": "accessibility.clear",
  "x-mark": "accessibility.close",
}

/** What screen readers call a button that shows this icon alone, unless its owner names it. */
export const getIconButtonName = (icon: IconName, toggled = false) => {
  // A toggled bookmark tells that the thing is saved already; for other icons `toggled` changes
  // nothing.
  const tx = icon === "bookmark" && toggled ? "accessibility.saved" : names[icon]
  // An icon without an entry gives undefined, not a made-up name.
  return tx && translate(tx)
}
