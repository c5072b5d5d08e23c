import { useEffect } from "react"
import { loadWhenIdle } from "@/platform/codeLoading/loadWhenIdle"
import { useInternetReachable } from "@/platform/network/useInternetReachable"
import * as screens from "@/screens/ScreensIndex"

const isLazy = (screen: unknown): screen is typeof screens.TicketScreen =>
  typeof screen === "function" && "preload" in screen

/** What students open at a door or a till comes first. */
const getLazyScreens = () => {
  const { TicketScreen, QrModal, OfferDetailScreen, OfferCodeScreen, ConsumeOfferFeedbackScreen } = screens
  const first = [TicketScreen, QrModal, OfferDetailScreen, OfferCodeScreen, ConsumeOfferFeedbackScreen]
  return [...new Set([...first, ...Object.values(screens)])].filter(isLazy)
}

/** Loads the code of all screens ahead, so that they open without a connection too. */
export const ScreenLoader = () => {
  const isOffline = useInternetReachable() === false
  useEffect(() => (isOffline ? undefined : loadWhenIdle(getLazyScreens())), [isOffline])
  return null
}
