/*
 * Lays a play button, a spinner or an error text over the video, as the status asks. Nothing is
 * drawn for the statuses idle and startedPlaying.
 */
import { StyleSheet } from "react-native"
import { Box } from "@/components/box/Box"
import { Spinner } from "@/components/spinner/Spinner"
import { Text } from "@/components/text/Text"
import { PlayButton } from "./PlayButton"
import type { PlayerState } from "./playerReducer"

/**
 * Screen readers skip the shrug and announce the text below it. The text is the same for all
 * errors; the message in the state isn't shown.
 */
const PlayerError = () => (
  <Box alignItems="center">
    <Text aria-hidden variant="bodyMd" color="videoPlayerOverlayText" marginBottom="xs" text="¯\_(ツ)_/¯" />
    <Text role="alert" variant="bodyMd" color="videoPlayerOverlayText" tx="error.video-player.generic" />
  </Box>
)

type VideoPlayerOverlayProps = { playerState: PlayerState; onPressPlay: () => void }

/** What stands over the video until it plays. From then on touches reach the player. */
export const VideoPlayerOverlay = ({ playerState, onPressPlay }: VideoPlayerOverlayProps) => {
  // The two can differ: while an embedded video is about to start, the status is ready but paused
  // is false. The button then stays without the dimming, and touches beside it pass through.
  const { status, paused } = playerState
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      backgroundColor={paused ? "overlay" : undefined}
      pointerEvents={paused ? "auto" : "box-none"}
      style={StyleSheet.absoluteFill}
    >
      {(status === "ready" || status === "reachedEnd") && <PlayButton size={60} onPress={onPressPlay} />}
      {status === "loading" && <Spinner size="large" color="iconLight" />}
      {status === "error" && <PlayerError />}
    </Box>
  )
}
