import { WebView as NativeWebView } from "react-native-webview"
import type { WebViewProps } from "./contract"

export const WebView = ({ url, title, bottomInset = 0 }: WebViewProps) => (
  <NativeWebView source={{ uri: url }} accessibilityLabel={title} contentInset={{ bottom: bottomInset }} />
)
