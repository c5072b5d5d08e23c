/*
 * Plays a file in the browser's own video element. After rendering, `paused` is turned into calls
 * of play or pause, while the element's events go back through the callbacks: the metadata is
 * repacked into the contract's shape, and an empty error message becomes undefined.
 */
import { useEffect, useImperativeHandle, useRef } from "react"
import { View } from "react-native"
import type { VideoFileProps } from "./contract"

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
  const video = useRef<HTMLVideoElement>(null)

  // `uri` is a dependency because a new source doesn't start by itself: without it, a change of
  // video while `paused` stays false would leave the new one standing.
  useEffect(() => {
    if (paused) video.current?.pause()
    // Refused without a press by the student: the controls are there for that press.
    else video.current?.play().catch(() => undefined)
  }, [paused, uri])

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (video.current) video.current.currentTime = seconds
    },
  }))

  return (
    <View style={style}>
      <video
        ref={video}
        src={uri}
        controls={controls}
        disableRemotePlayback
        playsInline
        preload="metadata"
        onLoadStart={onLoadStart}
        onLoadedMetadata={({ currentTarget: { duration, currentTime, videoWidth, videoHeight } }) =>
          onLoad({ duration, currentTime, dimensions: { width: videoWidth, height: videoHeight } })
        }
        onEnded={onEnd}
        onError={({ currentTarget }) => onError({ errorString: currentTarget.error?.message || undefined })}
        style={{ width: "100%", height: "100%", objectFit: resizeMode }}
      />
    </View>
  )
}
