/*
 * Adapts VideoFile to the player's state: the controls show only while the video isn't paused. The
 * remaining props, such as resizeMode and the load callbacks, pass through unchanged.
 */
import type { Ref } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import type { VideoFileHandle, VideoMetadata, VideoResizeMode } from "@/platform/video/contract"
import { VideoFile } from "@/platform/video/VideoFile"
import type { PlayerState } from "./playerReducer"

const GENERIC_ERROR = "There was an error loading the mp4 file"

type MP4PlayerProps = {
  ref?: Ref<VideoFileHandle>
  playerState: PlayerState
  source: { uri: string }
  /**
   * Comes after videoStyle in the list, so a given height wins over one in there.
   */
  height?: number
  resizeMode: VideoResizeMode
  videoStyle?: StyleProp<ViewStyle>
  onLoadStart: () => void
  onLoad: (metadata: VideoMetadata) => void
  onEnd: () => void
  /**
   * Gets plain text in each case: the error itself if it is a string, else its errorString, else
   * GENERIC_ERROR.
   */
  onError: (message: string) => void
}

export const MP4Player = ({
  playerState: { paused },
  source,
  height,
  videoStyle,
  onError,
  ...rest
}: MP4PlayerProps) => (
  <VideoFile
    uri={source.uri}
    paused={paused}
    controls={!paused}
    style={[{ backgroundColor: "black" }, videoStyle, { height }]}
    onError={(error) => onError(typeof error === "string" ? error : (error.errorString ?? GENERIC_ERROR))}
    {...rest}
  />
)
