/*
 * Keeps a map of the ads now in view, from their keys to functions that record them. The list's
 * changes add and remove entries, and a gain of focus runs those that are there, with no scrolling
 * needed.
 */
import { useCallback, useRef } from "react"
import type { ViewToken } from "@shopify/flash-list"
import { isCompanyAd } from "@/models/ModelsIndex"
import type { CalendarFeedItem } from "@/models/activity/getCalendarFeed"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** Records each ad that comes into view, and those in view again at each return to the screen. */
export const useCompanyAdImpressions = () => {
  const context = useRecordContext()
  const recordersInView = useRef(new Map<string, () => void>())
  useFocusEvent(() => recordersInView.current.forEach((record) => record()))

  return useCallback(
    ({ changed }: { changed: ViewToken<CalendarFeedItem>[] }) => {
      for (const { item, isViewable } of changed) {
        if (!isCompanyAd(item)) continue
        // Stands before the check of isViewable to serve both cases: an ad that left stays out,
        // and one in view is put back below with a fresh recorder.
        recordersInView.current.delete(item.key)
        if (!isViewable) continue
        const record = () => item.recordImpression({ element: "crd", context })
        record()
        recordersInView.current.set(item.key, record)
      }
    },
    [context],
  )
}
