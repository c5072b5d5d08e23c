import type { EmploymentType } from "../career-filter/employmentTypes"

const priorities: Record<EmploymentType, number> = {
  fulltime: 0,
  parttime: 1,
  internship: 2,
  thesis: 3,
  summer_job: 4,
  apprenticeship: 4,
}

const priorityOf = (type: EmploymentType) => {
  if (!Object.hasOwn(priorities, type)) throw new Error(`There is no employment type "${type}"`)
  return priorities[type]
}

/** In the order in which companies show them. Fails on a type that the app doesn't know. */
export const sortEmploymentTypes = (types: readonly EmploymentType[]): EmploymentType[] =>
  types
    .map((type) => ({ type, priority: priorityOf(type) }))
    .sort((one, other) => one.priority - other.priority)
    .map(({ type }) => type)
