/*
 * Ties the shared screen brightness to the life of a view and to the state of the app. In
 * automatic mode, mounting raises the screen after a delay and unmounting restores it; in manual
 * mode only the toggle raises it. Each hook counts its requests, so that closing or resetting
 * cancels a raise still on its way, while `fullBrightness` puts the changes of all views in order.
 * Going to the background pauses the light, and `useAppFocus` gets the check that resumes or gives
 * it up.
 */
import { useCallback, useEffect, useRef, useState } from "react"
import { AppState } from "react-native"
import { translate } from "@/i18n/I18nIndex"
import { openAppSettings } from "@/platform/appSettings/openAppSettings"
import type { BrightnessPermission } from "@/platform/brightness/contract"
import { screenBrightness } from "@/platform/brightness/screenBrightness"
import { systemAlert } from "@/platform/systemAlert/systemAlert"
import { useAppFocus } from "@/utils/navigation/useAppFocus"
import { logger } from "@/utils/logger/LoggerIndex"
import { useEvent } from "@/utils/useEvent"
import { fullBrightness } from "./fullBrightness"

const AUTOMATIC_DELAY = 150

const explainPermission = () =>
  systemAlert(translate("user-permission.screen-brightness.instructions"), "", [
    { text: translate("button.cancel") },
    { text: translate("button.go-to-settings"), onPress: () => void openAppSettings(), isPreferred: true },
  ])

/**
 * Raises the screen to full brightness while a code is shown: by itself, or by `toggleBrightness` in manual
 * mode. What was raised by hand stays when a view that raises by itself closes.
 */
export const useMaximumBrightness = (isManual = false) => {
  const [isShining, setIsShining] = useState(false)
  const permission = useRef<BrightnessPermission>(undefined)
  const lastRequest = useRef(0)

  const isPermitted = async () => {
    // Read once per view. A granted answer is reused; after any other, the next raise asks again.
    permission.current ??= await screenBrightness.readPermission()
    if (permission.current !== "granted") permission.current = await screenBrightness.requestPermission()
    return permission.current === "granted"
  }

  const raise = async (delayMs: number) => {
    if (!screenBrightness.isAvailable) return
    const request = ++lastRequest.current
    // Holds until the counter moves on: request 1 is stale as soon as `close` has made it 2.
    const isWanted = () => request === lastRequest.current
    try {
      if (!(await isPermitted())) {
        if (isWanted()) explainPermission()
        return
      }
      // Shows the light as on before the delay and the slow change are over. The result then
      // corrects this, to false if the raise was cancelled meanwhile.
      const onStart = () => setIsShining(true)
      setIsShining(await fullBrightness.raise({ byHand: isManual, delayMs, isWanted, onStart }))
    } catch (error) {
      setIsShining(false)
      logger.error(error, "Failed to raise the brightness")
    }
  }

  const resetBrightness = useCallback(async () => {
    // Has to come before the queued restore, so that a raise ahead of it in the queue gives up at
    // its next step.
    lastRequest.current++
    try {
      await fullBrightness.restore(() => setIsShining(false))
    } catch (error) {
      // A failed restore leaves the screen raised and its earlier level remembered, so a further
      // attempt can succeed.
      setIsShining(true)
      logger.error(error, "Failed to restore the brightness")
    }
  }, [])

  const toggleBrightness = async () => {
    // A raise under way counts as raised only near its end. Without waiting, a quick second press
    // would start another raise instead of lowering the screen.
    await fullBrightness.settled()
    await (fullBrightness.isRaised ? resetBrightness() : raise(0))
  }

  const open = useEvent(() => {
    if (!isManual) void raise(AUTOMATIC_DELAY)
  })
  const close = useEvent(() => {
    lastRequest.current++
    fullBrightness
      .restoreAutomatic()
      .catch((error) => logger.error(error, "Failed to restore the brightness"))
  })
  useEffect(() => {
    open()
    return () => close()
  }, [close, open])

  const checkStillRaised = useCallback(() => {
    fullBrightness
      .checkStillRaised(() => setIsShining(false))
      .catch((error) => logger.error(error, "Failed to read the brightness"))
  }, [])
  useAppFocus(checkStillRaised)

  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => {
      // The Control Centre alone makes the app "inactive": the code is still in view.
      if (state !== "background") return
      fullBrightness.pause().catch((error) => logger.error(error, "Failed to restore the brightness"))
    })
    return () => subscription.remove()
  }, [])

  return {
    isShining,
    hasBeenToggledManually: fullBrightness.isRaisedByHand,
    toggleBrightness,
    resetBrightness,
  }
}
