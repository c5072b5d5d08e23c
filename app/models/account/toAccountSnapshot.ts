import type { Language } from "@/i18n/I18nIndex"
import type { accountMapper } from "@/services/api/account/accountMapper"
import { logger } from "@/utils/logger/LoggerIndex"

import { fittingFields } from "../helpers/fittingFields"
import { AccountConfigModel } from "./AccountConfigModel"
import { AccountModel, type AccountSnapshot } from "./AccountModel"
import { WorkspaceModel } from "./WorkspaceModel"

/** Leaves out what only newer versions of the app know, so that it keeps nobody out of their account. */
export const toAccountSnapshot = (account: ReturnType<typeof accountMapper>, fallbackLanguage: Language) => {
  const workspaces = account.workspaces.filter((workspace) => {
    const isKnown = WorkspaceModel.is(workspace)
    if (!isKnown) logger.error(new Error(`Unknown workspace of type ${workspace.type}`))
    return isKnown
  })
  const config = fittingFields(AccountConfigModel, account.config)
  const fields = fittingFields(AccountModel, { ...account, config, workspaces })
  return { language: fallbackLanguage, ...fields } as AccountSnapshot
}
