/*
 * Builds API records for activities at two depths, both from the viewpoint of one user, whose key
 * decides the saved and following flags. The full record starts from the partial one, swaps its
 * slim departments for partial ones and adds contact, location and ticket types. The lookups by
 * key are shared with the post and ticket records.
 */
import type { ActivityDto } from "../../app/services/api/activity/activityMapper"
import type { PartialActivityDto } from "../../app/services/api/activity/partialActivityMapper"
import type { State } from "../createState"
import type { Activity } from "../data/activities"
import { keysOf } from "../data/follows"
import { partialDepartment, slimDepartment } from "./departmentRecord"
import { ticketTypeRecord } from "./ticketTypeRecord"

/**
 * The key must name a stored department: the assertion only quiets the type checker, and a missing
 * one fails as soon as a field is read.
 */
const departmentByKey = (state: State, key: string) =>
  state.departments.find(({ departmentKey }) => departmentKey === key)!

/**
 * Gives undefined for an unknown key, so the caller decides what a missing activity means.
 */
export const activityByKey = (state: State, key: string) =>
  state.activities.find(({ activityKey }) => activityKey === key)

export const currencyOf = (state: State, { departmentKey }: Activity) =>
  departmentByKey(state, departmentKey).currency

export const locationRecord = ({ place }: Activity) => {
  const { label, latitude, longitude, description = null, link = null } = place
  // Coordinates go out as a pair or not at all. A latitude of 0 still counts, because the test is
  // against null and not for truthiness.
  const isSomewhere = latitude !== null && longitude !== null
  return { label, description, link, coordinates: isSomewhere ? { latitude, longitude } : null }
}

const ticketTypesOf = (state: State, { activityKey }: Activity) =>
  state.ticketTypes.filter((ticketType) => ticketType.activityKey === activityKey)

export const partialActivity = (state: State, userKey: string, activity: Activity) => {
  const { activityKey, title, description, startDate, endDate, createdAt, coverImage, cohostKeys } = activity
  return {
    activityKey,
    title,
    description,
    startDate,
    endDate,
    createdAt,
    coverImage,
    host: slimDepartment(departmentByKey(state, activity.departmentKey)),
    cohosts:
      cohostKeys.length > 0 ? cohostKeys.map((key) => slimDepartment(departmentByKey(state, key))) : null,
    hasTickets: ticketTypesOf(state, activity).length > 0,
    isSaved: keysOf(state.savedActivities, userKey).has(activityKey),
  } satisfies PartialActivityDto
}

/**
 * The partial record must be spread first, since host and cohosts are then overwritten with richer
 * department records. A host without an email gets one made from its key, and empty lists of
 * cohosts or ticket types become null.
 */
export const fullActivity = (state: State, userKey: string, activity: Activity) => {
  const host = departmentByKey(state, activity.departmentKey)
  const ticketTypes = ticketTypesOf(state, activity)
  const { cohostKeys, links, questions, questionsActivated, showAttendance } = activity
  return {
    ...partialActivity(state, userKey, activity),
    host: partialDepartment(state, userKey, host),
    cohosts:
      cohostKeys.length > 0
        ? cohostKeys.map((key) => partialDepartment(state, userKey, departmentByKey(state, key)))
        : null,
    contact: {
      email: host.email ?? `${host.departmentKey}@kivo.example`,
      name: host.name,
      phone: host.phone,
    },
    departmentCurrency: host.currency,
    links,
    location: locationRecord(activity),
    questions,
    questionsActivated,
    showAttendance,
    ticketTypes:
      ticketTypes.length > 0
        ? ticketTypes.map((ticketType) => ticketTypeRecord(state, userKey, ticketType))
        : null,
  } satisfies ActivityDto
}
