import { observable } from "mobx"
import type { RootStore } from "@/models/root-store/RootStoreIndex"

/** As much of a root store as the components read. */
export const sampleStore = observable({
  circuitBreakerActive: false,
  uiStore: { showCalendarTabTooltip: true },
  accountService: {
    account: {
      uid: "sample-student",
      toggleTooltip: () => {
        sampleStore.uiStore.showCalendarTabTooltip = false
      },
    },
  },
  notificationStore: { unglancedNotificationCount: 3 },
  jobStore: { unglancedJobCount: 12 },
}) as unknown as RootStore & { circuitBreakerActive: boolean; uiStore: { showCalendarTabTooltip: boolean } }
