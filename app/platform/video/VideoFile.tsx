/*
 * Plays a video file with expo-video. Another `uri` brings another player, `paused` stops or
 * starts it, its events come back through the callbacks, and `ref` offers seeking alone.
 */
import { useEffect, useImperativeHandle } from "react"
import { useEventListener } from "expo"
import { useVideoPlayer, VideoView } from "expo-video"
import { useEvent } from "@/utils/useEvent"
import type { VideoFileProps } from "./contract"

const fullscreen = { enable: true }

export const VideoFile = ({
  ref,
  uri,
  paused,
  controls,
  resizeMode,
  style,
  onLoadStart,
  onLoad,
  onEnd,
  onError,
}: VideoFileProps) => {
  const player = useVideoPlayer(uri, (newPlayer) => {
    newPlayer.allowsExternalPlayback = false
  })
  const startLoading = useEvent(onLoadStart)

  // Runs again for a new player, so that another file reports its start too.
  useEffect(() => startLoading(), [player, startLoading])
  // A new player also gets the current `paused` here, so another file plays on without a change of
  // that prop.
  useEffect(() => (paused ? player.pause() : player.play()), [player, paused])

  useEventListener(player, "sourceLoad", ({ duration, availableVideoTracks }) => {
    // iPhones also tell so of a file that has just failed.
    if (player.status === "error") return
    // `dimensions` is undefined for a file without video tracks.
    onLoad({ duration, currentTime: player.currentTime, dimensions: availableVideoTracks[0]?.size })
  })
  useEventListener(player, "playToEnd", onEnd)
  useEventListener(player, "statusChange", ({ status, error }) => {
    if (status === "error") onError({ errorString: error?.message })
  })

  // Without a dependency list the handle is made anew after each render, so `seek` reaches the
  // current player.
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds
    },
  }))

  return (
    <VideoView
      player={player}
      nativeControls={controls}
      contentFit={resizeMode}
      fullscreenOptions={fullscreen}
      surfaceType="surfaceView"
      style={style}
    />
  )
}
