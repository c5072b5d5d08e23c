/*
 * Picks the component for a row by narrowing the item step by step: module names, which are
 * strings, then date headers, then activities, with company ads as what remains.
 */
import { ActivityCard, SneakyBoosterCard } from "@/components/ComponentsIndex"
import { isActivity, isDateSectionHeaderData } from "@/models/ModelsIndex"
import type { CalendarFeedItem } from "@/models/activity/getCalendarFeed"
import { FeedModuleType } from "@/models/feed/FeedModuleType"
import { CareerAdsFeedModule } from "@/modules/ModulesIndex"
import { DateSectionHeader } from "./DateSectionHeader"

export const CalendarRow = ({ item }: { item: CalendarFeedItem }) => {
  if (typeof item === "string") {
    // A module name other than that of the career ads draws nothing, though its item still takes a
    // place in the list.
    return item === FeedModuleType.CareerAds ? <CareerAdsFeedModule context="calendar" /> : null
  }
  if (isDateSectionHeaderData(item)) return <DateSectionHeader dateLabel={item.formattedStartDate} />
  if (isActivity(item)) {
    return <ActivityCard activity={item} useShortTimeRangeLabel marginHorizontal="listItemPadding" />
  }
  return <SneakyBoosterCard companyAd={item} removeBorder paddingHorizontal="screenPadding" />
}
