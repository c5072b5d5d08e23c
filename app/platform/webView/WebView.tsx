import { WebView as NativeWebView } from "react-native-webview"
import { DEVICE_PLATFORM } from "@/platform/device/device"
import type { WebViewProps } from "./contract"
import { outsideLinks } from "./outsideLinks"

export const WebView = ({ url, title, bottomInset = 0 }: WebViewProps) => (
  <NativeWebView
    {...outsideLinks}
    source={{ uri: url }}
    accessibilityLabel={title}
    contentInset={{ bottom: bottomInset }}
    // Android knows no content inset, and draws apps below its navigation bar.
    containerStyle={DEVICE_PLATFORM === "android" && { paddingBottom: bottomInset }}
  />
)
