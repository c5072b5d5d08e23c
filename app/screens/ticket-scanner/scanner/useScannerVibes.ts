/*
 * Plays a sound and vibrates when the service's feedbackStatus changes to one with an outcome. The
 * clips are loaded once per mount into a ref, and unloaded when the component goes away. The
 * calling component must be an observer, or a new status won't reach the effect.
 */
import { useEffect, useRef } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { SoundClip } from "@/platform/sound/contract"
import { loadSoundClip } from "@/platform/sound/loadSoundClip"
import { vibrate } from "@/platform/vibration/vibrate"
import { logger } from "@/utils/logger/LoggerIndex"
import errorSound from "../../../../assets/sounds/error.mp3"
import failureSound from "../../../../assets/sounds/failure.mp3"
import successSound from "../../../../assets/sounds/success.mp3"
import { scanOutcomes } from "../scanOutcomes"

const sounds = { error: errorSound, failure: failureSound, success: successSound }
type Sound = keyof typeof sounds

/**
 * A clip that fails to load is logged and becomes undefined, so the other sounds and the vibration
 * still work.
 */
const loadClip = async (source: number | string) => {
  try {
    return await loadSoundClip(source, (status) => logger.debug("ticket scanner audio feedback", status))
  } catch (error) {
    logger.error(error, `Failed to load ticket scanner audio feedback mp3 with source '${source}'`)
    return undefined
  }
}

const useSoundClips = () => {
  const clips = useRef<Partial<Record<Sound, SoundClip>>>({})

  useEffect(() => {
    let isOver = false
    const loaded: Partial<Record<Sound, SoundClip>> = {}
    clips.current = loaded
    for (const [name, source] of Object.entries(sounds))
      void loadClip(source).then((clip) => {
        // A clip may arrive after the cleanup has run; it is then unloaded here, because the
        // cleanup couldn't see it.
        if (isOver) clip?.unload()
        else loaded[name as Sound] = clip
      })

    return () => {
      isOver = true
      Object.values(loaded).forEach((clip) => clip?.unload())
    }
  }, [])
  return clips
}

/** Lets the organiser hear and feel how each scan went, without a look at the phone. */
export const useScannerVibes = () => {
  const { feedbackStatus } = useStores().ticketScannerService
  const clips = useSoundClips()

  useEffect(() => {
    const outcome = scanOutcomes[feedbackStatus]
    if (!outcome) return

    // A clip that hasn't loaded is skipped, and the phone still vibrates.
    clips.current[outcome.variant]
      ?.play()
      .catch((error) => logger.error(error, "Failed to play ticket scanner audio feedback"))
    vibrate(outcome.vibration)
  }, [feedbackStatus, clips])
}
