import type { Language } from "@/i18n/I18nIndex"
import type { accountMapper } from "@/services/api/account/accountMapper"
import { logger } from "@/utils/logger/LoggerIndex"

import { fittingFields } from "../helpers/fittingFields"
import { AccountModel, type AccountSnapshot } from "./AccountModel"
import { LoginMethodModel } from "./LoginMethodModel"
import { StudentAppWorkspaceModel } from "./StudentAppWorkspaceModel"
import { toAccountConfigSnapshot } from "./toAccountConfigSnapshot"
import { WorkspaceModel } from "./WorkspaceModel"

type Workspace = ReturnType<typeof accountMapper>["workspaces"][number]

/** A student stays one, whatever the app can't read of their studies. */
const readableWorkspace = (workspace: Workspace) =>
  workspace.type === "student"
    ? { type: workspace.type, ...fittingFields(StudentAppWorkspaceModel, workspace) }
    : workspace

/** Leaves out what only newer versions of the app know, so that it keeps nobody out of their account. */
export const toAccountSnapshot = (account: ReturnType<typeof accountMapper>, fallbackLanguage: Language) => {
  const workspaces = account.workspaces.map(readableWorkspace).filter((workspace) => {
    const isKnown = WorkspaceModel.is(workspace)
    if (!isKnown) logger.error(new Error(`Unknown workspace of type ${workspace.type}`))
    return isKnown
  })
  const config = toAccountConfigSnapshot(account.config)
  const loginMethods = account.loginMethods?.filter((method) => LoginMethodModel.is(method)) ?? null
  const fields = fittingFields(AccountModel, { ...account, config, loginMethods, workspaces })
  return { language: fallbackLanguage, ...fields } as AccountSnapshot
}
