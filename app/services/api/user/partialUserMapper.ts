/*
 * Reduces a user to key, names and picture. userMapper spreads the result into its fuller user, so
 * a field added here shows up there too.
 */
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
  firstName,
  lastName,
  profilePicture: imageSourceMapper(profilePicture),
})

export type PartialUser = ReturnType<typeof partialUserMapper>
