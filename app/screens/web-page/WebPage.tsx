/*
 * Shows a web page under a modal header, with one title for both.
 */
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { WebView } from "@/platform/webView/WebView"

export const WebPage = ({ title, url }: { title: string; url: string }) => (
  <Screen edges={["bottom"]}>
    <DetailHeader modal headerText={title} />
    <WebView title={title} url={url} />
  </Screen>
)
