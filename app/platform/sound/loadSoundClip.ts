/*
 * Wraps an expo-video player as a clip: the promise settles at the first "readyToPlay" or "error",
 * whichever comes first, and later statuses still reach `onStatus`.
 */
import { createVideoPlayer } from "expo-video"

import type { LoadSoundClip } from "./contract"

export const loadSoundClip: LoadSoundClip = (source, onStatus) =>
  new Promise((resolve, reject) => {
    const player = createVideoPlayer(source)
    player.audioMixingMode = "mixWithOthers"

    player.addListener("statusChange", ({ status, error }) => {
      onStatus(status)
      if (status === "readyToPlay")
        resolve({ play: async () => player.replay(), unload: () => player.release() })
      if (status === "error") reject(new Error(error?.message ?? "The player failed"))
    })
  })
