/*
 * Finds the video id in an address, draws the embedded player for it and turns that player's state
 * changes into the callbacks of the parent. Without an id it draws nothing and reports an error.
 */
import { type Ref, useEffect, useState } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import type { VideoEmbedHandle, VideoEmbedState } from "@/platform/video/contract"
import { VideoEmbed } from "@/platform/video/VideoEmbed"
import { useEvent } from "@/utils/useEvent"
import type { PlayerState } from "./playerReducer"
import { getYouTubeVideoId } from "./videoAddress"

const GENERIC_ERROR = "There was an error streaming the youtube media"
/**
 * Also replaces a height of 0.
 */
const DEFAULT_HEIGHT = 200

type YoutubePlayerProps = {
  ref?: Ref<VideoEmbedHandle>
  playerState: PlayerState
  url: string
  height?: number
  videoStyle?: StyleProp<ViewStyle>
  onLoadStart: () => void
  onLoad: () => void
  onPlaying: () => void
  onEnd: () => void
  onError: (message: string) => void
}

export const YoutubePlayer = ({
  ref,
  playerState,
  url,
  height,
  videoStyle,
  onLoadStart,
  onLoad,
  onPlaying,
  onEnd,
  onError,
}: YoutubePlayerProps) => {
  // Worked out on the first render only. A new address needs a new mount, which the parent forces
  // by using the address as the key.
  const [videoId] = useState(() => getYouTubeVideoId(url))

  // Reported from an effect because onError dispatches in the parent, which must not happen while
  // this component renders.
  const reportMissingId = useEvent(() => onError(GENERIC_ERROR))
  useEffect(() => {
    if (!videoId) reportMissingId()
  }, [reportMissingId, videoId])
  if (!videoId) return null

  // States without an entry are ignored.
  const handlers: Partial<Record<VideoEmbedState, () => void>> = {
    unstarted: onLoadStart,
    playing: onPlaying,
    ended: onEnd,
  }
  // The opacity comes last in the style, so videoStyle can't override it.
  return (
    <VideoEmbed
      ref={ref}
      videoId={videoId}
      play={!playerState.paused}
      height={height || DEFAULT_HEIGHT}
      // Android crashes on some web views that are fully opaque.
      style={[videoStyle, { opacity: 0.99 }]}
      onReady={onLoad}
      onChangeState={(state) => handlers[state]?.()}
      onError={(error) => onError(error || GENERIC_ERROR)}
    />
  )
}
