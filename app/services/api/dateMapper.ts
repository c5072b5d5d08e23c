import { kindOf } from "@/utils/kindOf"

import { nullableDateMapper } from "./nullableDateMapper"

/** Milliseconds since 1970 of a date that a record is of no use without. */
export const dateMapper = (date: string | number): number => {
  const time = nullableDateMapper(date)
  if (time === null) throw new Error(`A date is missing, there is ${kindOf(date)}`)
  return time
}
