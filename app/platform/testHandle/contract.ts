import type { NavigationContainerRef } from "@react-navigation/native"
import type { Breadcrumb, ErrorEvent } from "@sentry/browser"

import type { AnyParamList } from "@/utils/navigation/routes"
import type { AnalyticsEvent } from "../analytics/recentEvents"
import type { PushPermission } from "../push/contract"
import type { AnnouncedUpdate } from "../updates/pageUpdates"

/**
 * `window.kivo`: how tests in a browser do what only a device or an outside service could. Builds for the
 * development and testing channels have it, others don't. It stands before the app first renders.
 */
export type TestHandle = {
  network: {
    /** Whether the internet can be reached; null: not known yet; nothing: as the browser says. */
    set(isReachable?: boolean | null): void
  }
  updates: {
    /**
     * Has the update service find an update. It is critical when its `criticalIndex` is above the running
     * one's, which is 0. Its `download` and `reload` end as asked, by default well.
     */
    announce(update: AnnouncedUpdate): void
  }
  links: {
    /** Has a link reach the running app. */
    open(url: string): void
  }
  /** Opens any screen, also those that no link leads to. It is there once the first screen is. */
  navigation?: NavigationContainerRef<AnyParamList>
  push: {
    /** Has the user tap a push message with these data. */
    tap(data: Record<string, string>): void
    /** What the user lets the app show; pages otherwise have the permission. */
    setPermission(permission: PushPermission): void
  }
  analytics: {
    /** What the analytics service was sent, oldest first; its settings as "set_user_id" and "set_user_properties". */
    readonly events: readonly AnalyticsEvent[]
  }
  /** Crash reports as they left the app, oldest first. */
  readonly crashReports: readonly ErrorEvent[]
  /** The breadcrumbs for the next crash report, oldest first. */
  readonly breadcrumbs: readonly Breadcrumb[]
}
