/*
 * Shows a button that mirrors the manual mode of the shared brightness hook and is disabled where
 * the platform can't change the brightness.
 */
import { useEffect } from "react"
import { IconButton } from "@/components/button/IconButton"
import { translate } from "@/i18n/I18nIndex"
import { screenBrightness } from "@/platform/brightness/screenBrightness"
import { useSyncedRef } from "@/utils/useSyncedRef"
import { useMaximumBrightness } from "./useMaximumBrightness"

/** Turns full brightness on and off, and off again when it goes away. */
export const SunSwitch = () => {
  const { isShining, toggleBrightness, resetBrightness } = useMaximumBrightness(true)

  const wasShining = useSyncedRef(isShining)
  useEffect(
    () => () => {
      // The cleanup keeps the values of the render that made it, so a plain `isShining` would
      // still be false here after a press; the ref is read on leaving instead.
      if (wasShining.current) void resetBrightness()
    },
    [wasShining, resetBrightness],
  )

  return (
    <IconButton
      name="sun"
      aria-label={translate("accessibility.full-brightness")}
      aria-pressed={isShining}
      toggled={isShining}
      disabled={!screenBrightness.isAvailable}
      onPress={toggleBrightness}
    />
  )
}
