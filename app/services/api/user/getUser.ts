import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import { getLeafNode } from "../zyr-node/getLeafNode"
import { zyrNodeBranchMapper } from "../zyr-node/zyrNodeBranchMapper"
import { type UserDto, userMapper } from "./userMapper"

/** Fetches a user, and the branch of the organisation tree that leads to where they study. */
export const getUser = (userKey: string) => async (client: HttpClient) => {
  const response = await client.get<UserDto>(`/v5/users/${pathSegment(userKey)}`)
  return readBody("GET /v5/users/:userKey", response, (dto) => {
    const branch = dto.orgNodeBranch ?? []
    const zyrNode = getLeafNode(branch)?.orgNodeKey
    return {
      user: { ...userMapper(dto), zyrNode },
      zyrNode: zyrNode ? zyrNodeBranchMapper(branch, zyrNode) : null,
    }
  })
}
