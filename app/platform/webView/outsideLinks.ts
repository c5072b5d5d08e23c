import type { WebViewProps } from "react-native-webview"
import { crashReporter } from "../crashReporter/crashReporter"
import { openUrl } from "../urlOpener/openUrl"

const OUTSIDE_SCHEMES = ["mailto:", "tel:"]

const openOutside = (url: string) =>
  void openUrl(url).catch((error: unknown) => crashReporter.reportError(error, "A page's link doesn't open"))

/**
 * Has the system open what a page can't show in its own place. By itself Android opens a page's new windows where
 * nobody sees them, and asks for mail programs in a way that finds none.
 */
export const outsideLinks = {
  // iOS asks about embedded pages too, also those that are written into the page
  originWhitelist: [
    "http://*",
    "https://*",
    "about:srcdoc",
    ...OUTSIDE_SCHEMES.map((scheme) => `${scheme}*`),
  ],
  onShouldStartLoadWithRequest: ({ url }) => {
    const isOutside = OUTSIDE_SCHEMES.some((scheme) => url.toLowerCase().startsWith(scheme))
    if (isOutside) openOutside(url)
    return !isOutside
  },
  onOpenWindow: ({ nativeEvent }) => openOutside(nativeEvent.targetUrl),
} satisfies WebViewProps
