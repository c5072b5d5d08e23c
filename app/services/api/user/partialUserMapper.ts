import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"

export type PartialUserDto = {
  userKey: string
  firstName: string
  lastName: string
  profilePicture: ImageDto | null
}

export const partialUserMapper = ({ userKey, firstName, lastName, profilePicture }: PartialUserDto) => ({
  key: userKey,
  firstName,
  lastName,
  profilePicture: imageSourceMapper(profilePicture),
})
