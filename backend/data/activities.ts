/*
 * Turns the activity seeds into full activities. Their dates are offsets from the moment of
 * creation, so the sample keeps its mix of past, running and coming ones however late it is made.
 */
import type { Image } from "../pictures/image"
import { image } from "../pictures/image"
import { type ActivitySeed, activitySeeds } from "./activitySeeds"
import type { Place } from "./places"

export type Question = {
  question: string
  answer: string | null
  createdAt: number
  /**
   * Null together with `answer`, as long as a question is open.
   */
  answerUpdatedAt: number | null
}

export type Activity = {
  activityKey: string
  departmentKey: string
  cohostKeys: string[]
  title: string
  description: string
  startDate: number
  endDate: number
  createdAt: number
  coverImage: Image
  place: Place
  /**
   * Without links this is null, while `cohostKeys` is then an empty list.
   */
  links: { label: string; url: string }[] | null
  questions: Question[]
  questionsActivated: boolean
  showAttendance: boolean
}

const HOUR = 3600 * 1000
const DAY = 24 * HOUR

/**
 * `[2, 18, 4]` starts at 18:00 local time two days from now and ends four hours later.
 */
const datesOf = ({ when }: ActivitySeed) => {
  if (when === "now") return { startDate: Date.now() - 2 * HOUR, endDate: Date.now() + 6 * HOUR }
  const [day, hour, hours] = when
  const startDate = new Date(Date.now() + day * DAY).setHours(hour, 0, 0, 0)
  return { startDate, endDate: startDate + hours * HOUR }
}

/**
 * The place among the seeds sets the age: the first was created 7 hours ago, the third 21. A first
 * question was asked 18 hours ago and answered 9 hours ago.
 */
const createActivity = (seed: ActivitySeed, index: number): Activity => ({
  ...datesOf(seed),
  activityKey: seed.key,
  departmentKey: seed.host,
  cohostKeys: seed.cohosts ?? [],
  title: seed.title,
  description: seed.text,
  createdAt: Date.now() - (index + 1) * 7 * HOUR,
  coverImage: image("landscape", seed.key),
  place: seed.place,
  links: seed.links?.map(([label, url]) => ({ label, url })) ?? null,
  questions: (seed.questions ?? []).map(([question, answer], position) => ({
    question,
    answer: answer ?? null,
    createdAt: Date.now() - (position + 2) * 9 * HOUR,
    answerUpdatedAt: answer ? Date.now() - (position + 1) * 9 * HOUR : null,
  })),
  questionsActivated: seed.closed !== "questions",
  showAttendance: seed.closed !== "attendance",
})

export const createActivities = (): Activity[] => activitySeeds.map(createActivity)
