/*
 * Holds the message format of the embedded player: the address of its page, the JSON texts that
 * are sent to it, and the reading of what comes back. `greeting` and `order` carry the same
 * `channel` fields, and `readEmbedMessage` sorts incoming data into an `EmbedMessage`.
 */
import { VIDEO_EMBED_ORIGIN } from "@/config/videoSite"
import type { VideoEmbedState } from "./contract"

const states: Record<number, VideoEmbedState> = {
  [-1]: "unstarted",
  0: "ended",
  1: "playing",
  2: "paused",
  3: "buffering",
  5: "video cued",
}

/** The embedded player's address. It takes orders only from pages of `origin`. */
export const getEmbedUrl = (videoId: string, origin: string) => {
  const settings = new URLSearchParams({
    enablejsapi: "1",
    playsinline: "1",
    modestbranding: "1",
    color: "white",
    origin,
  })
  return `${VIDEO_EMBED_ORIGIN}/embed/${encodeURIComponent(videoId)}?${settings}`
}

const channel = { id: 1, channel: "widget" }

/** Has the player begin to tell what happens. */
export const greeting = JSON.stringify({ event: "listening", ...channel })

export const order = (func: string, ...args: unknown[]) =>
  JSON.stringify({ event: "command", func, args, ...channel })

export type EmbedMessage =
  | { type: "ready" }
  | { type: "state"; state: VideoEmbedState }
  | { type: "error"; error: string }
  | { type: "other" }

const parse = (data: unknown): { event?: unknown; info?: unknown } => {
  try {
    // JSON may hold a bare null, which can't be destructured. `Object` makes an empty object of
    // it, and the message ends as `other`.
    return Object(JSON.parse(String(data)))
  } catch {
    return {}
  }
}

export const readEmbedMessage = (data: unknown): EmbedMessage => {
  const { event, info } = parse(data)
  if (event === "onReady") return { type: "ready" }
  if (event === "onError") return { type: "error", error: String(info) }
  // An `info` of 1 gives "playing"; a number that isn't listed, such as 4, gives undefined and so
  // `other`.
  const state = event === "onStateChange" ? states[Number(info)] : undefined
  return state ? { type: "state", state } : { type: "other" }
}
