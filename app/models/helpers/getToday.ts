import dayjs from "dayjs"

import { hasPassed } from "./hasPassed"

/** When today began. Whoever observes the answer learns when the next day does. */
export const getToday = () => {
  const today = dayjs().startOf("day")
  // Not for its answer: it brings whoever observes this back at midnight.
  hasPassed(today.add(1, "day").valueOf() - 1)
  return today
}
