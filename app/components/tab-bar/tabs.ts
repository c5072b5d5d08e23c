/*
 * Maps the names of the tab routes to what `TabBarItem` shows for them.
 */
import type { IconName } from "@/components/icon/Icon"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { BottomTabParamList } from "@/utils/navigation/routes"

/**
 * Derived from the navigator's routes, so a route added there fails to compile until `tabs` has an
 * entry for it.
 */
export type TabName = keyof BottomTabParamList

/**
 * `focusedIcon` is for a tab that changes its icon with the focus, here the notifications alone;
 * the others use `icon` in both states.
 */
export type Tab = { icon: IconName; focusedIcon?: IconName; tx: TxKeyPath }

/** The icon and label of each tab but home, which shows the logomark. */
export const tabs: Record<Exclude<TabName, "homeStack">, Tab> = {
  calendarStack: { icon: "calendar-days", tx: "navigation.tab-bar-title.events" },
  membershipStack: { icon: "identification", tx: "navigation.tab-bar-title.memberships" },
  careerStack: { icon: "briefcase", tx: "navigation.tab-bar-title.career" },
  explorerStack: { icon: "compass", tx: "navigation.tab-bar-title.explore" },
  offersStack: { icon: "tag", tx: "navigation.tab-bar-title.offers" },
  notificationStack: {
    icon: "bell",
    focusedIcon: "bell-alert",
    tx: "navigation.tab-bar-title.notifications",
  },
}
