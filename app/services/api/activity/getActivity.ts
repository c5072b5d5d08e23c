/*
 * Fetches one activity and derives the activity, its departments and its membership types from the
 * same DTO, so a single request serves all three.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { type ActivityDto, activityMapper } from "./activityMapper"
import { extractAndMapDepartments } from "./extractAndMapDepartments"
import { extractAndMapMembershipTypes } from "./extractAndMapMembershipTypes"

/** Fetches an activity, and the departments and membership types that it refers to. */
export const getActivity = (key: string) => async (client: HttpClient) => {
  const response = await client.get<ActivityDto>(`/v3/activities/activity/${pathSegment(key)}`)
  // The two extractors work on lists of activities, which is why the one DTO is wrapped in an
  // array.
  return readBody("GET v3/activities/activity/:activityKey", response, (dto) => ({
    activity: activityMapper()(dto),
    departments: extractAndMapDepartments([dto]),
    membershipTypes: extractAndMapMembershipTypes([dto]),
  }))
}
