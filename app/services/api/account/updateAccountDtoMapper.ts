import { base64FileDtoMapper } from "../file/base64FileDtoMapper"
import type { UpdateAccountDto } from "./updateAccount"

/** Takes what belongs to the account itself out of a form that may hold more. */
export const updateAccountDtoMapper = (changes: UpdateAccountDto): UpdateAccountDto => {
  const { firstName, lastName, bio, language, profilePicture } = changes
  const { enableAutoConfirmConnectCompany, enableAutoSubscribeToPost } = changes
  return {
    enableAutoConfirmConnectCompany,
    enableAutoSubscribeToPost,
    firstName,
    language,
    lastName,
    bio,
    ...("profilePicture" in changes && {
      profilePicture: profilePicture ? base64FileDtoMapper(profilePicture) : null,
    }),
  }
}
