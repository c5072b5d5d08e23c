/*
 * Listens for links and push taps while the app runs and passes what they stand for to the opener.
 * Links from the attribution service are used as they are, after their path has been held; others
 * must be dynamic links and are resolved first. Both listeners end through the one function that
 * is returned.
 */
import type { RootStore } from "@/models/root-store/RootStoreIndex"
import { attributionLinks } from "@/platform/links/attributionLinks"
import type { ReferringParams } from "@/platform/links/contract"
import { pushTaps } from "@/platform/links/pushTaps"
import { shortLinks } from "@/platform/links/shortLinks"
import { logger } from "@/utils/logger/LoggerIndex"
import { handleNotification } from "@/utils/navigation/links/handleNotification"
import { isDynamicLink } from "@/utils/navigation/links/isDynamicLink"
import { maskLink } from "@/utils/secrets"
import { debugLink } from "./debugLink"
import { handleDynamicLinkUrl } from "./handleDynamicLinkUrl"
import { removePrefixes } from "./linkPrefixes"

const getLink = async (
  { isServiceLink, canonicalUrl, otherUrl }: ReferringParams,
  rootStore: RootStore,
): Promise<string | undefined> => {
  // A service link without a canonicalUrl opens nothing: otherUrl isn't tried in its place.
  if (isServiceLink) {
    if (canonicalUrl) rootStore.linkingService.setInitialLinkPath(removePrefixes(canonicalUrl))
    return canonicalUrl
  }
  if (!otherUrl || !isDynamicLink(otherUrl)) return undefined

  const url = await shortLinks.resolve(otherUrl)
  logger.log(`Dynamic link brought app to foreground: "${maskLink(url)}"`)
  return handleDynamicLinkUrl(url, rootStore)
}

/** Hands over the links and tapped push messages that come while the app runs. */
export const subscribeToLinks = (rootStore: RootStore, open: (url: string) => void) => {
  // Comes before the listener is added, so that events cached earlier aren't delivered to it.
  attributionLinks.skipCachedEvents()

  const stopLinks = attributionLinks.onOpened({
    onStart: (event) => debugLink("Opening link", event),
    onError: ({ url, error }) =>
      logger.log(`Error from opening uri: ${maskLink(url)}, with error: ${String(error)}`),
    onComplete: async ({ params }) => {
      debugLink("Referring params", params)
      // The callback is async, so an error that left it would become an unhandled rejection.
      try {
        const link = await getLink(params, rootStore)
        if (link) open(link)
      } catch (error) {
        logger.error(error, "Failed to resolve a link")
      }
    },
  })
  const stopPushTaps = pushTaps.onTapped((message) => {
    logger.log("Notification brought app to foreground")
    const { notificationByKey } = rootStore.notificationStore
    // A notification that the store doesn't hold is skipped, and the message's link still opens.
    open(handleNotification(message, (key) => notificationByKey(key)?.markLocalAsRead()))
  })

  return () => {
    stopLinks()
    stopPushTaps()
  }
}
