import { contactDetailsMapper } from "../value/contactDetailsMapper"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"

export type PartialUserDto = {
  userKey: string
  firstName: string
  lastName: string
  profilePicture: ImageDto | null
}

/** A user as lists have them. */
export const partialUserMapper = ({ userKey, firstName, lastName, profilePicture }: PartialUserDto) => ({
  key: userKey,
  bio: null,
  companyFollowCount: 0,
  contactDetails: contactDetailsMapper({}, "usr"),
  departmentFollowCount: 0,
  firstName,
  lastName,
  profilePicture: imageSourceMapper(profilePicture),
  verifiedStudentUntil: null,
  zyrNode: null,
})

export type PartialUser = ReturnType<typeof partialUserMapper>
