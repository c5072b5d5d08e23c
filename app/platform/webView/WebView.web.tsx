import type { WebViewProps } from "./contract"

/** Its address may hold a token, which no other site is told. */
export const WebView = ({ url, title, bottomInset = 0 }: WebViewProps) => (
  <iframe
    title={title}
    src={url}
    referrerPolicy="no-referrer"
    style={{
      flex: 1,
      width: "100%",
      minHeight: 0,
      border: 0,
      boxSizing: "border-box",
      paddingBottom: bottomInset,
    }}
  />
)
