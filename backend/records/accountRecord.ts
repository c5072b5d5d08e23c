/*
 * Turns a stored account into its API shape by copying it and giving each student workspace its
 * branch of organisation nodes; other workspaces pass through unchanged.
 */
import type { AccountDto } from "../../app/services/api/account/accountMapper"
import type { State } from "../createState"
import type { Account } from "../data/accounts"
import { orgNodeBranch } from "./orgNodeRecord"

export const accountRecord = (state: State, account: Account) =>
  ({
    ...account,
    workspaces: account.workspaces.map((workspace) =>
      workspace.type === "student"
        ? { ...workspace, orgNodeBranch: orgNodeBranch(state, workspace.orgNodeKey) }
        : workspace,
    ),
  }) satisfies AccountDto
