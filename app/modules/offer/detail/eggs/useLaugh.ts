/*
 * Loads the laughter when its user mounts, frees it on unmount and returns a function that plays
 * it.
 */
import { useEffect, useRef } from "react"
import type { SoundClip } from "@/platform/sound/contract"
import { loadSoundClip } from "@/platform/sound/loadSoundClip"
import { logger } from "@/utils/logger/LoggerIndex"
import laughter from "../../../../../assets/sounds/haha.wav"

const reportFailure = (error: unknown) => logger.error(error, "Failed to play the laughter")

/** Gives what laughs out loud, once the sound has been loaded. */
export const useLaugh = () => {
  const clip = useRef<SoundClip>(undefined)

  useEffect(() => {
    // Loading can outlast the component. A clip that arrives after the cleanup is unloaded at
    // once, as nothing else would free it.
    let isOver = false
    loadSoundClip(laughter, (status) => logger.debug("laughter", status)).then((loaded) => {
      if (isOver) loaded.unload()
      else clip.current = loaded
    }, reportFailure)
    return () => {
      isOver = true
      clip.current?.unload()
      clip.current = undefined
    }
  }, [])

  // Before the clip has loaded, a call does nothing.
  return () => void clip.current?.play().catch(reportFailure)
}
