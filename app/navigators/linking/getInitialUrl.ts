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
  try {
    return await Promise.race([source, delay(5 * Time.SECOND)])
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
  linkingService.deactivateIsFirstSession()
  return attributionLinks.firstReferringParams()
}

const readLaunch = async (rootStore: RootStore): Promise<string | undefined> => {
  const isVerificationPending = rootStore.authService.verificationPending
  const restart = await orNothing(launch.takeRestart())
  if (restart?.heldPath) rootStore.linkingService.setInitialLinkPath(restart.heldPath)
  if (restart?.heldPath || restart?.isLaunchOver) {
    return isVerificationPending ? setRoot("verifyAccount") : undefined
  }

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

  const url = launchLink ?? (message ? undefined : systemUrl)
  if (message && !launchLink) {
    logger.log("Notification launched app")
    return isVerificationPending ? setRoot("signup") : handleNotification(message)
  }

  if (url) logger.log(`Dynamic link launched app: "${maskLink(url)}"`)
  const target = url ? handleDynamicLinkUrl(url, rootStore) : undefined
  return isVerificationPending ? setRoot("verifyAccount") : target
}

/** The link that the app opens when it starts: an attribution link before a short link before a push message. */
export const getInitialUrl = async (rootStore: RootStore) => {
  const url = await readLaunch(rootStore)
  if (!rootStore.linkingService.initialLinkPath) launch.finish()
  return url
}
