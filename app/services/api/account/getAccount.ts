import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { zyrNodeBranchMapper } from "../zyr-node/zyrNodeBranchMapper"
import { type AccountDto, accountMapper } from "./accountMapper"
import { isStudentAppWorkspaceDto, type StudentAppWorkspaceDto } from "./workspaceMapper"

/** The student's own place belongs to their branch, also where the list lacks it. */
const ownBranchMapper = ({ orgNodeBranch, orgNodeKey }: StudentAppWorkspaceDto) => {
  const branch = orgNodeBranch ?? []
  const hasOwnNode = branch.some((node) => node?.orgNodeKey === orgNodeKey)
  return zyrNodeBranchMapper(hasOwnNode ? branch : [...branch, null], orgNodeKey)
}

/** Fetches the user's account, and the branch of the organisation tree that they study in. */
export const getAccount = async (client: HttpClient) => {
  const response = await client.get<AccountDto>("/v4/account")
  return readBody("GET v4/account", response, (dto) => {
    const student = dto.workspaces.find(isStudentAppWorkspaceDto)
    return {
      account: accountMapper(dto),
      accountCountryNode: student && ownBranchMapper(student),
    }
  })
}
