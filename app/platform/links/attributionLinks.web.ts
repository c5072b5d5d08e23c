import type { AttributionLinks } from "./contract"
import { createObjectLink } from "./createObjectLink"
import { openedLinks } from "./pageLinks"
import { referringParams } from "./referringParams"

/** The path of the page, when somebody came by it. Reloading the page or going back to it is no new link. */
const launchPath = () => {
  const [navigation] = performance.getEntriesByType("navigation") as PerformanceNavigationTiming[]
  const { pathname } = window.location
  return navigation?.type === "navigate" && pathname !== "/" ? pathname : null
}

export const attributionLinks: AttributionLinks = {
  create: createObjectLink,
  latestReferringParams: async () => {
    const path = launchPath()
    return referringParams(path && `${__ENV__.BRANCH_ROOT_URL}${path}`)
  },
  skipCachedEvents: () => undefined,
  onOpened: ({ onStart, onComplete }) =>
    openedLinks.listen((url) => {
      onStart({ url, isCached: false })
      onComplete({ url, params: referringParams(url) })
    }),
}
