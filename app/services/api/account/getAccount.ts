import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { ownBranchMapper } from "../zyr-node/ownBranchMapper"
import { type AccountDto, accountMapper } from "./accountMapper"
import { isStudentAppWorkspaceDto } from "./workspaceMapper"

/** Fetches the user's account, and the branch of the organisation tree that they study in. */
export const getAccount = async (client: HttpClient) => {
  const response = await client.get<AccountDto>("/v4/account")
  return readBody("GET v4/account", response, (dto) => {
    const student = dto.workspaces.find(isStudentAppWorkspaceDto)
    return {
      account: accountMapper(dto),
      accountCountryNode:
        student && ownBranchMapper(student.orgNodeBranch ?? [], { orgNodeKey: student.orgNodeKey }),
    }
  })
}
