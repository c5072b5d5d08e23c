/*
 * Turns a page of raw feed items into one list of readable items and one list for each kind of
 * entity that they bring. Each item goes through readItem, which picks its reader from
 * feedItemReaders; null results are dropped, then the lists are gathered in the order of the
 * items.
 */
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { isNotNull } from "@/utils/isNotNull"

import { feedItemReaders } from "./feedItemReaders"

export type FeedItemDto = { type: string; data: unknown }

type Readers = typeof feedItemReaders
type ReadItem = NonNullable<ReturnType<Readers[keyof Readers]>>

/** An item with the keys of what it shows. */
export type FeedItemData = ReadItem["feedItem"]

const readItem = (item: FeedItemDto): ReadItem | null => {
  try {
    // An own key is required: "toString" would otherwise be found on the prototype and be called
    // as a reader.
    if (!Object.hasOwn(feedItemReaders, item.type)) return null
    const read = feedItemReaders[item.type as keyof Readers] as (data: unknown) => ReadItem | null
    return read(item.data)
  } catch (error) {
    // The item itself may be null, so its type is read with "?." here: a second error, thrown in
    // the catch, would cost the whole page.
    crashReporter.reportError(error, `Error while parsing feed item of type: ${item?.type}`)
    return null
  }
}

/** Sorts what a page of the feed brings by the stores that keep it. One bad item doesn't cost the others. */
export const feedReducer = ({ items }: { items: readonly FeedItemDto[] }) => {
  const readItems = items.map(readItem).filter(isNotNull)

  // Readers return just the lists they have, hence the checks with "in". Nothing is deduplicated:
  // an entity that two items bring is in its list twice.
  return {
    feedItems: readItems.map(({ feedItem }) => feedItem),
    activities: readItems.flatMap((read) => ("activities" in read ? read.activities : [])),
    companies: readItems.flatMap((read) => ("companies" in read ? read.companies : [])),
    companyAds: readItems.flatMap((read) => ("companyAds" in read ? read.companyAds : [])),
    departments: readItems.flatMap((read) => ("departments" in read ? read.departments : [])),
    files: readItems.flatMap((read) => ("files" in read ? read.files : [])),
    jobs: readItems.flatMap((read) => ("jobs" in read ? read.jobs : [])),
    offers: readItems.flatMap((read) => ("offers" in read ? read.offers : [])),
    officeLocations: readItems.flatMap((read) => ("officeLocations" in read ? read.officeLocations : [])),
    posts: readItems.flatMap((read) => ("posts" in read ? read.posts : [])),
  }
}
