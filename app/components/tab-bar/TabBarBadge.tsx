/*
 * Shows how many unglanced notifications or jobs wait behind their tabs. The visit is remembered
 * in the component alone, so a new mount starts over.
 */
import { useEffect, useRef } from "react"
import { observer } from "mobx-react-lite"
import { NotificationBadge } from "@/components/notification-badge/NotificationBadge"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { TabName } from "./tabs"

/** What waits behind a tab, until the tab's first visit. */
export const TabBarBadge = observer(({ name, isFocused }: { name: TabName; isFocused: boolean }) => {
  // True from the start for a tab that opens focused, and never set back. Writing to a ref renders
  // nothing, so a change made by the effect shows with the next render.
  const hasBeenFocused = useRef(isFocused)
  useEffect(() => {
    if (isFocused) hasBeenFocused.current = true
  }, [isFocused])

  const { notificationStore, jobStore } = useStores()
  const counts: Partial<Record<TabName, number>> = {
    notificationStack: notificationStore.unglancedNotificationCount,
    careerStack: jobStore.unglancedJobCount,
  }
  // A tab without a counter gives undefined here, which hides the badge just as 0 does.
  const count = counts[name]
  if (hasBeenFocused.current || !count) return null

  return <NotificationBadge count={count} position="absolute" top={3} right={18} />
})
TabBarBadge.displayName = "TabBarBadge"
