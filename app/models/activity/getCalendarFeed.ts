import dayjs from "dayjs"

import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"

import type { CompanyAd } from "../company-ad/CompanyAdModel"
import { FeedModuleType } from "../feed/FeedModuleType"
import { getToday } from "../helpers/getToday"
import type { Activity } from "./ActivityModel"

const AD_INTERVAL = 5
/** The second slot, which the carousel of companies takes if there is one. */
const CAROUSEL_POSITION = 2

/** Opens a day in the calendar. */
export type DateSectionHeaderData = {
  type: "date-section-header"
  startDate: Date
  formattedStartDate: string
  key: string
}

export type CalendarFeedItem = DateSectionHeaderData | Activity | CompanyAd | typeof FeedModuleType.CareerAds

export const isDateSectionHeaderData = (value: unknown): value is DateSectionHeaderData =>
  (value as Partial<DateSectionHeaderData> | null | undefined)?.type === "date-section-header"

const createHeader = (startDate: Date, shownDate: Date): DateSectionHeaderData => ({
  type: "date-section-header",
  startDate,
  formattedStartDate: capitalizeFirstLetter(dayjs(shownDate).format("ddd D MMM")),
  key: String(startDate.getTime()),
})

type Insertion<Ad> = Ad | typeof FeedModuleType.CareerAds

/** What goes before the activities at each position. The first slot without an ad ends it all. */
const getInsertions = <Ad>(count: number, ads: readonly Ad[], hasCarousel: boolean) => {
  const insertions = new Map<number, Insertion<Ad>>()
  const remaining = [...ads]
  for (let position = 0; position < count; position++) {
    const isCarousel = position === CAROUSEL_POSITION
    if (!isCarousel && position % AD_INTERVAL !== 0) continue
    const insertion = isCarousel && hasCarousel ? FeedModuleType.CareerAds : remaining.shift()
    if (!insertion) break
    insertions.set(position, insertion)
  }
  return insertions
}

type CalendarFeed<Item, Ad> = {
  /** By start. */
  activities: readonly Item[]
  ads: readonly Ad[]
  hasCarousel: boolean
}

/** The rows of the calendar: a header before each day, and ads between the activities. */
export const getCalendarFeed = <Item extends { startDate: Date }, Ad>({
  activities,
  ads,
  hasCarousel,
}: CalendarFeed<Item, Ad>): (DateSectionHeaderData | Item | Insertion<Ad>)[] => {
  const today = getToday()
  const insertions = getInsertions(activities.length, ads, hasCarousel)
  let latestHeader: DateSectionHeaderData | undefined

  return activities.flatMap((activity, position) => {
    const { startDate } = activity
    // What began on an earlier day goes on today.
    const isEarly = !dayjs(startDate).isAfter(today, "day")
    const needsHeader = !latestHeader || !(isEarly || dayjs(startDate).isSame(latestHeader.startDate, "day"))
    const header = needsHeader ? createHeader(startDate, isEarly ? today.toDate() : startDate) : undefined
    latestHeader = header ?? latestHeader
    const insertion = insertions.get(position)
    return [...(header ? [header] : []), ...(insertion ? [insertion] : []), activity]
  })
}
