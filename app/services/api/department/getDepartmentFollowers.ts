import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { type PartialUserDto, partialUserMapper } from "../user/partialUserMapper"

type Page = { departmentKey: string; cursor?: string; limit: number }

/** Fetches a page of a department's followers: those after the user at the cursor. */
export const getDepartmentFollowers =
  ({ departmentKey, cursor, limit }: Page) =>
  async (client: HttpClient) => {
    const path = `/v5/departments/${pathSegment(departmentKey)}/followers`
    const response = await client.get<PartialUserDto[]>(path, { cursor, limit })
    return readBody("GET v5/departments/:departmentKey/followers", response, (dtos) => ({
      users: listMapper(partialUserMapper, dtos),
      /** Those that can't be read count as well: the page was full with them. */
      receivedCount: dtos.length,
    }))
  }
