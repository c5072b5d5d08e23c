/*
 * Decides which link the app opens at start and which path is held for later. A restart is looked
 * at first; failing that, the launch sources are read side by side and the first match in a fixed
 * order wins. Each read has a time limit, since the start waits for it.
 */
import { Linking } from "react-native"
import { ACTIVATE_DEEP_LINK_TESTING } from "@/config/buildSettings"
import type { RootStore } from "@/models/root-store/RootStoreIndex"
import { attributionLinks } from "@/platform/links/attributionLinks"
import { launch } from "@/platform/links/launch"
import { pushTaps } from "@/platform/links/pushTaps"
import { shortLinks } from "@/platform/links/shortLinks"
import { delay } from "@/utils/delay"
import { logger } from "@/utils/logger/LoggerIndex"
import { setRoot } from "@/utils/navigation/links/buildPath"
import { handleNotification } from "@/utils/navigation/links/handleNotification"
import { maskLink } from "@/utils/secrets"
import { Time } from "@/utils/Time"
import { debugLink } from "./debugLink"
import { handleDynamicLinkUrl } from "./handleDynamicLinkUrl"
import { removePrefixes } from "./linkPrefixes"

/** The start waits for these sources, so one that fails or hangs counts as empty. */
const orNothing = async <Value>(source: Promise<Value>) => {
  // The losing promise isn't cancelled: a late result is dropped, and a late failure isn't logged.
  try {
    return await Promise.race([source, delay(5 * Time.SECOND).then(() => undefined)])
  } catch (error) {
    logger.error(error, "Failed to read a launch link")
    return undefined
  }
}

const readReferringParams = ({ linkingService }: RootStore) => {
  if (!attributionLinks.firstReferringParams || !linkingService.isFirstSession) {
    return attributionLinks.latestReferringParams()
  }
  logger.log("Checking first referring params")
  // Cleared before the read, so a read that fails isn't tried again as a first session.
  linkingService.deactivateIsFirstSession()
  return attributionLinks.firstReferringParams()
}

/** Students whose address isn't verified come to that first. The link is held until then. */
const resolveInitialDynamicLinkUrl = (url: string | null | undefined, rootStore: RootStore) => {
  // This runs even while verification is pending, because it also stores the held path. Just its
  // return value is then replaced.
  const target = url ? handleDynamicLinkUrl(url, rootStore) : undefined
  return rootStore.authService.verificationPending ? setRoot("verifyAccount") : target
}

const readLaunch = async (rootStore: RootStore): Promise<string | undefined> => {
  const restart = await orNothing(launch.takeRestart())
  if (restart?.heldPath) rootStore.linkingService.setInitialLinkPath(restart.heldPath)
  // After such a restart the launch sources are not read, or the link that started the app would
  // open a second time.
  if (restart?.heldPath || restart?.isLaunchOver) {
    return resolveInitialDynamicLinkUrl(undefined, rootStore)
  }

  // Read together, they cost about five seconds at worst, not five each.
  const [launchLink, message, systemUrl, referring] = await Promise.all([
    orNothing(shortLinks.launchLink()),
    orNothing(pushTaps.launchMessage()),
    orNothing(ACTIVATE_DEEP_LINK_TESTING ? Linking.getInitialURL() : Promise.resolve(null)),
    orNothing(readReferringParams(rootStore)),
  ])
  debugLink("Referring params", { ...referring })

  if (referring?.isServiceLink && referring.canonicalUrl) {
    logger.log(`Link launched app: "${maskLink(referring.canonicalUrl)}"`)
    rootStore.linkingService.setInitialLinkPath(removePrefixes(referring.canonicalUrl))
    return referring.canonicalUrl
  }

  if (launchLink) {
    logger.log(`Dynamic link launched app: "${maskLink(launchLink)}"`)
    return resolveInitialDynamicLinkUrl(launchLink, rootStore)
  }
  if (message) {
    logger.log("Notification launched app")
    // handleNotification is called here and no earlier, so a message that loses to a link is left
    // untouched.
    return rootStore.authService.verificationPending ? setRoot("signup") : handleNotification(message)
  }
  if (systemUrl) console.log(`Link launched app: "${maskLink(systemUrl)}"`)
  return resolveInitialDynamicLinkUrl(systemUrl, rootStore)
}

/** The link that the app opens when it starts: an attribution link before a short link before a push message. */
export const getInitialUrl = async (rootStore: RootStore) => {
  const url = await readLaunch(rootStore)
  // While a path is still held, the launch stays unfinished.
  if (!rootStore.linkingService.initialLinkPath) launch.finish()
  return url
}
