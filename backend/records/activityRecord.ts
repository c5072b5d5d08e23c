import type { State } from "../createState"
import type { Activity } from "../data/activities"
import { keysOf } from "../data/follows"
import { partialDepartment, slimDepartment } from "./departmentRecord"

const hostOf = (state: State, { departmentKey }: Activity) =>
  state.departments.find((department) => department.departmentKey === departmentKey)!

export const partialActivity = (state: State, userKey: string, activity: Activity) => {
  const { activityKey, title, description, startDate, endDate, createdAt, coverImage } = activity
  return {
    activityKey,
    title,
    description,
    startDate,
    endDate,
    createdAt,
    coverImage,
    host: slimDepartment(hostOf(state, activity)),
    cohosts: null,
    hasTickets: false,
    isSaved: keysOf(state.savedActivities, userKey).has(activityKey),
  }
}

export const fullActivity = (state: State, userKey: string, activity: Activity) => {
  const host = hostOf(state, activity)
  const { label, ...coordinates } = activity.place
  return {
    ...partialActivity(state, userKey, activity),
    host: partialDepartment(state, userKey, host),
    contact: { email: host.email, name: host.name, phone: null },
    departmentCurrency: host.currency,
    links: null,
    location: { label, coordinates, description: null, link: null },
    questions: [],
    questionsActivated: true,
    showAttendance: true,
    ticketTypes: null,
  }
}
