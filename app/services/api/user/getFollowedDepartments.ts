/*
 * Asks for one page of followed departments and maps it. The result doesn't say whether more pages
 * follow.
 */
import { type PartialDepartmentDto, partialDepartmentMapper } from "../department/partialDepartmentMapper"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"

type Page = { userKey: string; limit: number; offset: number }

/** Fetches a page of the departments that another user follows. */
export const getFollowedDepartments =
  ({ userKey, ...page }: Page) =>
  async (client: HttpClient) => {
    // The key goes into the path; page is what remains without it, limit and offset, and goes
    // along as parameters.
    const path = `/v5/users/${pathSegment(userKey)}/departments`
    const response = await client.get<PartialDepartmentDto[]>(path, page)
    return readBody("GET v5/users/:userKey/departments", response, (dtos) => ({
      departments: listMapper(partialDepartmentMapper, dtos),
    }))
  }
