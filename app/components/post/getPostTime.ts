import dayjs from "dayjs"
import { capitalizeFirstLetter } from "@/utils/capitalizeFirstLetter"

/** The parts of the text that tells when a post was written. */
export const getPostTime = (createdAt: Date) => {
  const time = dayjs(createdAt)
  return { date: capitalizeFirstLetter(time.format("MMM DD YYYY")), time: time.format("HH:mm") }
}
