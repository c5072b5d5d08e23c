import type { Language } from "@/i18n/I18nIndex"

import { listMapper } from "../listMapper"
import { type WorkspaceDto, workspaceMapper } from "./workspaceMapper"

export type AccountDto = {
  userKey: string
  createdAt: string | number
  firstName: string
  lastName: string
  email: string
  language: Language
  appSettings?: {
    config?: Record<string, unknown>
    enableAutoSubscribeToPost?: boolean
    enableAutoConfirmConnectCompany?: boolean
  } | null
  workspaces: WorkspaceDto[]
}

export const accountMapper = ({ appSettings, ...dto }: AccountDto) => ({
  uid: dto.userKey,
  config: appSettings?.config ?? {},
  createdAt: new Date(dto.createdAt).getTime(),
  email: dto.email,
  enableAutoConfirmConnectCompany: Boolean(appSettings?.enableAutoConfirmConnectCompany),
  enableAutoSubscribeToPost: Boolean(appSettings?.enableAutoSubscribeToPost),
  firstName: dto.firstName,
  language: dto.language,
  lastName: dto.lastName,
  workspaces: listMapper(workspaceMapper, dto.workspaces),
})
