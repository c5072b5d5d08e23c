/*
 * Writes a start and an end as text, in a long form with weekdays and a short one without. Only
 * the short form leaves out the times of whole days.
 */
import dayjs from "dayjs"

import { translate } from "@/i18n/I18nIndex"
import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"

const DAY_AND_TIME = "ddd D MMM, HH:mm"

/**
 * Some languages write weekdays in lower case. Only the start is capitalised, as it opens the
 * text.
 */
export const formatStartDate = (start: Date) => capitalizeFirstLetter(dayjs(start).format(DAY_AND_TIME))

export const formatTimeRange = (start: Date, end: Date) =>
  dayjs(start).isSame(end, "day")
    ? `${formatStartDate(start)}–${dayjs(end).format("HH:mm")}`
    : `${formatStartDate(start)} – ${dayjs(end).format(DAY_AND_TIME)}`

/** From the first to the last millisecond of days, when no times are of interest. */
const isAllDay = (start: Date, end: Date) =>
  dayjs(start).isSame(dayjs(start).startOf("day")) && dayjs(end).isSame(dayjs(end).endOf("day"))

export const formatTimeRangeShort = (start: Date, end: Date) => {
  const range = (format: string) => `${dayjs(start).format(format)} - ${dayjs(end).format(format)}`
  if (dayjs(start).isSame(end, "day")) {
    return isAllDay(start, end) ? translate("activity.all-day-event:label-text") : range("HH:mm")
  }
  // Midnight sharp isn't the end of a day: 11 May 00:00 to 12 May 00:00 keeps its times.
  return range(isAllDay(start, end) ? "D MMM" : "D MMM, HH:mm")
}
