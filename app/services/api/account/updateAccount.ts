import type { Language } from "@/i18n/I18nIndex"

import type { Base64File } from "../file/base64FileSchema"
import type { HttpClient } from "../HttpClient"
import { readBody } from "../readBody"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"

/** Each sender gives its own fields alone. */
export type UpdateAccountDto = {
  firstName?: string
  lastName?: string
  bio?: string | null
  language?: Language
  enableAutoSubscribeToPost?: boolean
  enableAutoConfirmConnectCompany?: boolean
  profilePicture?: Base64File | null
  foodPreferences?: string | null
  semester?: number
  studyLevel?: string
  subjectAreaKeys?: string[]
  orgNodeKey?: string
  fcmToken?: string
}

/**
 * Changes the given fields of the user's account, and answers with the picture that it then has, unless the server
 * leaves that out.
 */
export const updateAccount = (body: UpdateAccountDto) => async (client: HttpClient) => {
  const response = await client.patch<{ profilePicture?: ImageDto | null }>("/v5/account", body)
  return readBody("PATCH v5/account", response, ({ profilePicture }) => ({
    namesPicture: profilePicture !== undefined,
    profilePicture: imageSourceMapper(profilePicture),
  }))
}
