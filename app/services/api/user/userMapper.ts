/*
 * Adds the profile fields to what partialUserMapper gives. orgNodeBranch isn't mapped here:
 * getUser derives the user's node from it.
 */
import { nullableDateMapper } from "../nullableDateMapper"
import { type ContactDetailsDto, contactDetailsMapper } from "../value/contactDetailsMapper"
import type { ZyrNodeDto } from "../zyr-node/zyrNodeMapper"
import { type PartialUserDto, partialUserMapper } from "./partialUserMapper"

export type UserDto = PartialUserDto & {
  bio: string | null
  companyFollowCount: number | null
  departmentFollowCount: number | null
  socials?: ContactDetailsDto | null
  verifiedStudentUntil: string | number | null
  /** From the top of the tree down to the user's place. */
  orgNodeBranch?: (ZyrNodeDto | null)[] | null
}

/**
 * A count of null becomes undefined while 0 stays 0, as ?? replaces only null and undefined.
 * Missing socials are read as an empty object, so contactDetailsMapper can run for each user.
 */
export const userMapper = (dto: UserDto) => ({
  ...partialUserMapper(dto),
  bio: dto.bio,
  companyFollowCount: dto.companyFollowCount ?? undefined,
  contactDetails: contactDetailsMapper(dto.socials ?? {}, "usr"),
  departmentFollowCount: dto.departmentFollowCount ?? undefined,
  verifiedStudentUntil: nullableDateMapper(dto.verifiedStudentUntil),
})
