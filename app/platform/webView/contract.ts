/** A page of the web inside the app. */
export type WebViewProps = {
  url: string
  /** What the page is, for screen readers. */
  title: string
  /** Room that the page's end leaves free. */
  bottomInset?: number
}
