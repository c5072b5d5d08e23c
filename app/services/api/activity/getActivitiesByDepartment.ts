/*
 * Builds the request in two steps: the department's key comes first, the client later. The answer
 * goes to readBody, whose callback maps the list.
 */
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { type PartialActivityDto, partialActivityMapper } from "./partialActivityMapper"

/** Fetches what a department has coming up. */
export const getActivitiesByDepartment = (departmentKey: string) => async (client: HttpClient) => {
  const path = `/v5/departments/${pathSegment(departmentKey)}/upcoming-activities`
  const response = await client.get<PartialActivityDto[]>(path)
  // The label keeps a placeholder for the key, so it's the same for every department.
  return readBody("GET v5/departments/:departmentKey/upcoming-activities", response, (dtos) => ({
    activities: listMapper(partialActivityMapper(), dtos),
  }))
}
