/*
 * Plays a video from a web address in one of two players, chosen by the address, with an overlay
 * on top. Both players report through the same callbacks, which tell the caller and then dispatch
 * to the reducer. The new state goes back down to the player and the overlay. The overlay's
 * button, the ref handle and autoplay all start the video through the same play function.
 */
import { type Ref, useEffect, useImperativeHandle, useReducer, useRef } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import { Box, type BoxProps } from "@/components/box/Box"
import type {
  VideoEmbedHandle,
  VideoFileHandle,
  VideoMetadata,
  VideoResizeMode,
} from "@/platform/video/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { useNavigationEvents } from "@/utils/navigation/useNavigationEvents"
import { useEvent } from "@/utils/useEvent"
import { MP4Player } from "./MP4Player"
import { initialState, playerReducer } from "./playerReducer"
import { isYoutubeUrl } from "./videoAddress"
import { VideoPlayerOverlay } from "./VideoPlayerOverlay"
import { YoutubePlayer } from "./YoutubePlayer"

type VideoPlayerHandle = { play(): void }

export type VideoPlayerProps = Omit<BoxProps, "children" | "height"> & {
  ref?: Ref<VideoPlayerHandle>
  source: { uri: string }
  height?: number
  autoPlay?: boolean
  resizeMode?: VideoResizeMode
  videoStyle?: StyleProp<ViewStyle>
  onLoadStart?: () => void
  onLoad?: () => void
  onStartPlay?: () => void
  onEnd?: () => void
  onError?: (message: string) => void
}

export const VideoPlayer = ({
  ref,
  source,
  height,
  autoPlay = false,
  resizeMode = "contain",
  videoStyle,
  onLoadStart,
  onLoad,
  onStartPlay,
  onEnd,
  onError,
  ...rest
}: VideoPlayerProps) => {
  const [playerState, dispatch] = useReducer(playerReducer, initialState)
  // Just one of the two players is drawn at a time, so the other ref is empty and its optional
  // call in play does nothing.
  const file = useRef<VideoFileHandle>(null)
  const embed = useRef<VideoEmbedHandle>(null)
  const isYoutube = isYoutubeUrl(source.uri)
  const { status } = playerState

  const play = () => {
    // Only a video that ran to its end is rewound. One paused by leaving the screen has the status
    // ready, and goes on from where it stopped.
    if (status === "reachedEnd") {
      file.current?.seek(0)
      embed.current?.seekTo(0, false)
    }
    // A file counts as playing at once. The embedded player first has to say so through onPlaying,
    // and until then the button stays.
    dispatch({ type: isYoutube ? "playYoutube" : "setStartPlaying" })
    onStartPlay?.()
  }
  // Without a dependency list the handle is renewed after each render, so its play sees the
  // current status.
  useImperativeHandle(ref, () => ({ play }))

  // Leaving the screen sets the status back to ready, which runs the effect below again. Without
  // this flag an autoplayed video would start anew behind the screen that covers it.
  const hasAutoPlayed = useRef(false)
  const playOnce = useEvent(() => {
    if (!autoPlay || hasAutoPlayed.current) return
    hasAutoPlayed.current = true
    play()
  })
  useEffect(() => {
    if (status === "ready") playOnce()
  }, [playOnce, status])

  // A covered screen and a hidden tab stay drawn: the video would sound on from there.
  useNavigationEvents("blur", () => dispatch({ type: "setPaused" }))

  const player = {
    playerState,
    height,
    videoStyle,
    onLoadStart: () => {
      onLoadStart?.()
      dispatch({ type: "setLoading" })
    },
    // The embedded player calls this without metadata, so its state has no duration.
    onLoad: (metadata?: VideoMetadata) => {
      onLoad?.()
      dispatch({ type: "setReady", metadata })
    },
    onEnd: () => {
      onEnd?.()
      dispatch({ type: "setReachedEnd" })
    },
    onError: (message: string) => {
      onError?.(message)
      dispatch({ type: "setError", error: message })
      logger.error(new Error(message), "Failed to play a video")
    },
  }

  return (
    <Box {...rest}>
      {isYoutube ? (
        <YoutubePlayer
          key={source.uri}
          ref={embed}
          url={source.uri}
          onPlaying={() => status !== "startedPlaying" && dispatch({ type: "setStartPlaying" })}
          {...player}
        />
      ) : (
        <MP4Player ref={file} source={source} resizeMode={resizeMode} {...player} />
      )}
      <VideoPlayerOverlay playerState={playerState} onPressPlay={play} />
    </Box>
  )
}
