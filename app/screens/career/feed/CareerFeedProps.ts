import type { ScrollReports } from "@/components/list/ScrollerUnderBar"

/** What the career tab gives to its list. */
export type CareerFeedProps = ScrollReports & {
  /** Whether the list is shown, rather than the map. */
  isVisible: boolean
}
