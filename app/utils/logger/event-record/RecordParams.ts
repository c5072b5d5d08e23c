import type { EventRecord } from "./EventRecordModel"

/** What a caller tells about something that happened. */
export type RecordParams = Partial<EventRecord>

/** The same of something that was shown: its action is "view". */
export type RecordImpressionParams = Omit<RecordParams, "action">

/** What an entity offers for records about itself. */
export type EntityImpressionData = Pick<RecordParams, "target" | "entities" | "metadata">

export type LoadRecord = Omit<RecordParams, "action" | "element"> & {
  action: "initial" | "refresh"
  element: "full" | "partial"
}
