import type { Ref } from "react"
import type { StyleProp, ViewStyle } from "react-native"

export type VideoResizeMode = "contain" | "cover" | "fill"

export type VideoMetadata = {
  duration: number
  currentTime: number
  dimensions?: { width: number; height: number }
}

export type VideoFileHandle = { seek(seconds: number): void }

/** A video file in the platform's own player. It sounds even when the phone is silenced, and casts nowhere. */
export type VideoFileProps = {
  ref?: Ref<VideoFileHandle>
  uri: string
  paused: boolean
  controls: boolean
  resizeMode: VideoResizeMode
  style?: StyleProp<ViewStyle>
  onLoadStart: () => void
  onLoad: (metadata: VideoMetadata) => void
  onEnd: () => void
  onError: (error: string | { errorString?: string }) => void
}

export type VideoEmbedState = "unstarted" | "ended" | "playing" | "paused" | "buffering" | "video cued"

export type VideoEmbedHandle = { seekTo(seconds: number, allowSeekAhead: boolean): void }

/** A video in the video site's embedded player. */
export type VideoEmbedProps = {
  ref?: Ref<VideoEmbedHandle>
  videoId: string
  play: boolean
  height: number
  style?: StyleProp<ViewStyle>
  onReady: () => void
  onChangeState: (state: VideoEmbedState) => void
  onError: (error?: string) => void
}
