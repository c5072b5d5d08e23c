import type { LoadSoundClip } from "./contract"

/** Fetches the clip itself: some browsers load nothing for a player until the first press. */
export const loadSoundClip: LoadSoundClip = async (source, onStatus) => {
  const response = await fetch(String(source))
  if (!response.ok) throw new Error(`The server answered with ${response.status}`)

  const address = URL.createObjectURL(await response.blob())
  const audio = new Audio(address)
  for (const event of ["playing", "ended", "error"]) audio.addEventListener(event, () => onStatus(event))

  return {
    play: () => {
      audio.currentTime = 0
      return audio.play()
    },
    unload: () => {
      audio.pause()
      URL.revokeObjectURL(address)
    },
  }
}
