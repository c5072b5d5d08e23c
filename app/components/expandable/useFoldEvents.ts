/*
 * Watches openness in an animated reaction and passes the moments when it reaches 0 or 1 to the
 * React Native thread, where the callbacks run.
 */
import { useCallback } from "react"
import { type SharedValue, useAnimatedReaction, useSharedValue } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { useSyncedRef } from "@/utils/useSyncedRef"

type FoldEvents = { onExpand?: () => void; onCollapse?: () => void }

/** Calls back when an opening or a closing has come to its end. */
export const useFoldEvents = (openness: SharedValue<number>, isOpenAtFirst: boolean, events: FoldEvents) => {
  // Reading the events through a ref lets notify stay the same function while a caller passes new
  // callbacks on each render.
  const latestEvents = useSyncedRef(events)
  const notify = useCallback((name: keyof FoldEvents) => latestEvents.current[name]?.(), [latestEvents])
  // Starting from the first state keeps the mount itself from being reported as an opening.
  const hasExpanded = useSharedValue(isOpenAtFirst)
  const isCollapseAwaited = Boolean(events.onCollapse)

  useAnimatedReaction(
    () => openness.value,
    (value) => {
      if (value === 1 && !hasExpanded.value) {
        hasExpanded.value = true
        scheduleOnRN(notify, "onExpand")
      }
      // Without onCollapse the flag is never lowered, so onExpand is called for the first opening
      // only.
      if (value === 0 && hasExpanded.value && isCollapseAwaited) {
        hasExpanded.value = false
        scheduleOnRN(notify, "onCollapse")
      }
    },
    [isCollapseAwaited],
  )
}
