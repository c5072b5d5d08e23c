/*
 * Puts the player's iframe straight into the page. The app's messages are posted to its window,
 * for the video site's origin only; the player's arrive as `message` events on `window` and go on
 * to `receive`.
 */
import { useEffect, useRef } from "react"
import { View } from "react-native"
import { VIDEO_EMBED_ORIGIN } from "@/config/videoSite"
import { useEvent } from "@/utils/useEvent"
import type { VideoEmbedProps } from "./contract"
import { getEmbedUrl } from "./embedMessages"
import { useEmbedPlayer } from "./useEmbedPlayer"

export const VideoEmbed = (props: VideoEmbedProps) => {
  const frame = useRef<HTMLIFrameElement>(null)
  // Without a mounted iframe there is no window to post to, and the message is dropped.
  const receive = useEmbedPlayer(props, (message) =>
    frame.current?.contentWindow?.postMessage(message, VIDEO_EMBED_ORIGIN),
  )

  const receiveFromFrame = useEvent(({ source, origin, data }: MessageEvent) => {
    // Other windows can post to this page too, so both the sender and its origin have to match.
    if (source === frame.current?.contentWindow && origin === VIDEO_EMBED_ORIGIN) receive(data)
  })
  useEffect(() => {
    const listen = (event: MessageEvent) => receiveFromFrame(event)
    window.addEventListener("message", listen)
    return () => window.removeEventListener("message", listen)
  }, [receiveFromFrame])

  return (
    <View style={[{ height: props.height }, props.style]}>
      <iframe
        ref={frame}
        title="Video"
        src={getEmbedUrl(props.videoId, window.location.origin)}
        allow="autoplay; encrypted-media; fullscreen"
        referrerPolicy="strict-origin-when-cross-origin"
        style={{ width: "100%", height: "100%", border: 0 }}
      />
    </View>
  )
}
