import type { ActionItem } from "./ActionItem"

export const MAX_NUMBER_OF_QUICK_ACTION_ITEMS = 3

/** What the header shows as buttons. A menu button stands for all that finds no room. */
export const getQuickActions = (
  items: ActionItem[],
  disableQuickActions = false,
): (ActionItem | "menu")[] => {
  const candidates = disableQuickActions ? [] : items.filter((item) => !item.excludeFromQuickActions)
  const isComplete = candidates.length === items.length
  return isComplete && candidates.length <= MAX_NUMBER_OF_QUICK_ACTION_ITEMS
    ? candidates
    : [...candidates.slice(0, MAX_NUMBER_OF_QUICK_ACTION_ITEMS - 1), "menu"]
}
