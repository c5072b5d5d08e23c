import { isCompanyAd, isDateSectionHeaderData } from "@/models/ModelsIndex"
import type { CalendarFeedItem } from "@/models/activity/getCalendarFeed"

/** Rows of one type are reused for each other. */
export const getCalendarItemType = (item: CalendarFeedItem) => {
  if (typeof item === "string") return item
  if (isDateSectionHeaderData(item)) return item.type
  return isCompanyAd(item) ? "company-ad-card" : undefined
}
