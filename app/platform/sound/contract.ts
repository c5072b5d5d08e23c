export type SoundClip = {
  /** Plays it from its start, at full volume. */
  play(): Promise<void>
  unload(): void
}

/** Makes a sound that is shipped with the app ready to play. `onStatus` hears how its playback goes. */
export type LoadSoundClip = (
  source: number | string,
  onStatus: (status: string) => void,
) => Promise<SoundClip>
