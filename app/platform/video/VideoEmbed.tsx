/*
 * Shows the embedded player in a web view, within a small page that relays messages. What the
 * player tells goes from its iframe to that page and through `ReactNativeWebView` to `receive`;
 * what the app says goes the other way, as an injected script that calls the page's `tell`. The
 * messages themselves are left to `useEmbedPlayer`.
 */
import { useMemo, useRef } from "react"
import { View } from "react-native"
import { WebView } from "react-native-webview"
import { VIDEO_EMBED_ORIGIN } from "@/config/videoSite"
import { outsideLinks } from "../webView/outsideLinks"
import type { VideoEmbedProps } from "./contract"
import { getEmbedUrl } from "./embedMessages"
import { useEmbedPlayer } from "./useEmbedPlayer"

/** A page around the player: it passes on what the player tells, and lets the app post to it. */
const drawPage = (embedUrl: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { width: 100%; height: 100%; margin: 0; border: 0; background: #000 }</style>
<iframe allow="autoplay; encrypted-media; fullscreen" src="${embedUrl.replace(/&/g, "&amp;")}"></iframe>
<script>
  const player = document.querySelector("iframe").contentWindow
  const tell = (message) => player.postMessage(message, "${VIDEO_EMBED_ORIGIN}")
  addEventListener("message", ({ source, data }) => {
    if (source === player) ReactNativeWebView.postMessage(String(data))
  })
</script>`

export const VideoEmbed = (props: VideoEmbedProps) => {
  const { videoId, height, style } = props
  const webView = useRef<WebView>(null)
  // `JSON.stringify` makes the message a literal within the script, so that quotes in it don't end
  // it early.
  const receive = useEmbedPlayer(props, (message) =>
    webView.current?.injectJavaScript(`tell(${JSON.stringify(message)}); true`),
  )

  // A new `source` would load the page again and start the video over, so it changes only with
  // `videoId`.
  const page = useMemo(() => {
    // The player refuses pages that don't say where they come from.
    const origin = `https://${__ENV__.BUNDLE_ID}`
    // `baseUrl` gives the page the same origin that the player's address names.
    return { html: drawPage(getEmbedUrl(videoId, origin)), baseUrl: origin }
  }, [videoId])

  return (
    <View style={{ height }}>
      <WebView
        {...outsideLinks}
        ref={webView}
        source={page}
        style={style}
        scrollEnabled={false}
        allowsInlineMediaPlayback
        allowsFullscreenVideo
        mediaPlaybackRequiresUserAction={false}
        onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
      />
    </View>
  )
}
