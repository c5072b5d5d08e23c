/*
 * Keeps what the overlay shows (status) apart from what the player is told (paused), since an
 * embedded video may be told to play before it does.
 */
import type { VideoMetadata } from "@/platform/video/contract"

export type PlayerState = Partial<VideoMetadata> & {
  status: "idle" | "loading" | "ready" | "startedPlaying" | "reachedEnd" | "error"
  paused: boolean
  error?: string
}

export type PlayerAction =
  | { type: "setLoading" }
  | { type: "setReady"; metadata?: VideoMetadata }
  | { type: "setError"; error: string }
  | { type: "playYoutube" }
  | { type: "setStartPlaying" }
  | { type: "setPaused" }
  | { type: "setReachedEnd" }

export const initialState: PlayerState = { status: "idle", paused: true }

export const playerReducer = (state: PlayerState, action: PlayerAction): PlayerState => {
  switch (action.type) {
    case "setLoading":
      return { ...state, status: "loading", error: undefined }
    case "setReady":
      // Leaves paused as it is. Missing metadata spreads to nothing and keeps earlier values.
      return { ...state, ...action.metadata, status: "ready" }
    case "setError":
      return { ...state, status: "error", error: action.error }
    case "playYoutube":
      return { ...state, paused: false }
    case "setStartPlaying":
      return { ...state, status: "startedPlaying", paused: false }
    case "setPaused":
      // Returning the same object changes nothing: an error stays visible, and a video at its end
      // keeps reachedEnd, so that the next play still rewinds.
      return state.paused || state.status === "error" ? state : { ...state, status: "ready", paused: true }
    case "setReachedEnd":
      return { ...state, status: "reachedEnd", paused: true }
  }
}
