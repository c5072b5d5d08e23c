/*
 * Maps a membership that the user holds and works out its status. The status is fixed at mapping
 * time, so a kept record has to be mapped again to show a later one.
 */
import { dateMapper } from "../dateMapper"

export type UserMembershipPeriodDto = {
  membershipKey: string
  membershipPeriodKey: string | null
  validFrom: number | string
  validTo: number | string | null
}

/** How a membership stands now. Without an end it is for life, whenever it begins. */
export const getMemberStatus = ({
  validFrom,
  validTo,
}: Pick<UserMembershipPeriodDto, "validFrom" | "validTo">) => {
  if (validTo === null) return "active"
  const now = Date.now()
  // With `validFrom` 1000 and `validTo` 2000, a clock at 500 gives "pending", 1000 and 2000 still
  // give "active", and 2001 gives "expired".
  if (now > new Date(validTo).getTime()) return "expired"
  return now < new Date(validFrom).getTime() ? "pending" : "active"
}

export const userMembershipPeriodMapper = (dto: UserMembershipPeriodDto) =>
  ({
    key: dto.membershipKey,
    membershipPeriodKey: dto.membershipPeriodKey,
    validFrom: new Date(dto.validFrom).getTime(),
    validTo: dto.validTo ? dateMapper(dto.validTo) : null,
    memberStatus: getMemberStatus(dto),
  }) as const
