/*
 * Collects hosts and cohosts from full activities into one flat list, then maps what is left after
 * repeats are dropped by key.
 */
import { isNotNull } from "@/utils/isNotNull"
import { uniqueElementsByKey } from "@/utils/uniqueElementsByKey"

import { partialDepartmentMapper } from "../department/partialDepartmentMapper"
import { listMapper } from "../listMapper"
import type { ActivityDto } from "./activityMapper"

/** The departments that host the activities, each once. */
export const extractAndMapDepartments = (activities: readonly ActivityDto[]) => {
  const departments = activities.flatMap(({ host, cohosts }) => [host, ...(cohosts ?? [])])
  // Empty entries must go first, as the next step compares departments by their `departmentKey`.
  const received = departments.filter(isNotNull)
  return listMapper(partialDepartmentMapper, uniqueElementsByKey(received, "departmentKey"))
}
