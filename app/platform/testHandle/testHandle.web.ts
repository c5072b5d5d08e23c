/*
 * Puts one object on `window` as `kivo`, through which tests drive and read the platform modules
 * imported here. `shareNavigation` later adds the navigation to this same object, and does nothing
 * if it isn't installed by then.
 */
import { recentEvents } from "../analytics/recentEvents"
import { recentBreadcrumbs, recentReports } from "../crashReporter/recentReports"
import { openedLinks, tappedMessages } from "../links/pageLinks"
import { pretendReachability } from "../network/reachability"
import { setPagePermission } from "../push/pagePush"
import { announceUpdate } from "../updates/pageUpdates"
import type { TestHandle } from "./contract"

const testHandle: TestHandle = {
  network: { set: pretendReachability },
  updates: { announce: announceUpdate },
  links: { open: openedLinks.emit },
  push: { tap: (data) => tappedMessages.emit({ data }), setPermission: setPagePermission },
  analytics: {
    // A getter, so that each read asks for the events anew rather than keeping those from when the
    // object was made.
    get events() {
      return recentEvents.all()
    },
  },
  get crashReports() {
    return recentReports.all()
  },
  get breadcrumbs() {
    return recentBreadcrumbs.all()
  },
}

export const installTestHandle = () => {
  Object.assign(window, { kivo: testHandle })
}
