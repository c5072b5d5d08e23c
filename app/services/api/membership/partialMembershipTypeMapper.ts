/*
 * Maps the membership types of lists and supplies the base that full records build on.
 * membershipTypeBaseMapper does the common fields without looking at the source, so its callers
 * check that first. partialMembershipTypeMapper does so and returns null for an unsupported type,
 * which listMapper then filters out.
 */
import type { PartialDepartmentDto } from "../department/partialDepartmentMapper"
import { type SlimDepartmentDto, slimDepartmentMapper } from "../department/slimDepartmentMapper"
import { nullableDateMapper } from "../nullableDateMapper"
import { type ImageDto, imageSourceMapper } from "../value/imageSourceMapper"
import { getMembershipNumberString } from "./getMembershipNumberString"
import { isSupportedSource, type MembershipTypeSource } from "./membershipTypeSources"
import {
  type PartialMembershipApplicationDto,
  partialMembershipApplicationMapper,
} from "./partialMembershipApplicationMapper"

/**
 * The id may come as a number or as text, and may be missing for a member who has none.
 */
type MemberDetailsDto = {
  fullName: string
  membershipId?: number | string | null
  status: "active" | "expired" | "pending"
  timestamp: number | string | null
}

/** What lists and full records of membership types have in common. */
export type MembershipTypeBaseDto = {
  membershipTypeKey: string
  backgroundImage: ImageDto
  createdAt: number
  logo: ImageDto
  memberDetails?: MemberDetailsDto | null
  name: string
  source: MembershipTypeSource
}

/**
 * In a list, the department of the application comes along with it. The mapper here drops it, and
 * membershipTypeListMapper collects it from the raw records instead.
 */
export type PartialMembershipTypeDto = MembershipTypeBaseDto & {
  application?: (PartialMembershipApplicationDto & { department?: PartialDepartmentDto | null }) | null
  department: SlimDepartmentDto
}

/**
 * An id of 42 becomes "000042", while a missing or empty one gives null and no padded number. A
 * missing timestamp means lifetime just for an active member; for a pending or expired one it says
 * nothing about the length.
 */
const memberDetailsMapper = ({ fullName, membershipId, status, timestamp }: MemberDetailsDto) => ({
  fullName,
  membershipNumber: membershipId ? getMembershipNumberString(membershipId) : null,
  isLifetime: status === "active" && !timestamp,
  status,
  timestamp: nullableDateMapper(timestamp),
})

/**
 * An image that maps to null becomes undefined, whereas absent member details become null.
 */
export const membershipTypeBaseMapper = (dto: MembershipTypeBaseDto) => ({
  key: dto.membershipTypeKey,
  backgroundImage: imageSourceMapper(dto.backgroundImage) ?? undefined,
  createdAt: dto.createdAt,
  logo: imageSourceMapper(dto.logo) ?? undefined,
  memberDetails: dto.memberDetails ? memberDetailsMapper(dto.memberDetails) : null,
  name: dto.name,
  source: dto.source,
})

/** Maps a membership type as lists have it. One that the app doesn't support gives null. */
export const partialMembershipTypeMapper = (listKind?: "feed") => (dto: PartialMembershipTypeDto) =>
  isSupportedSource(dto.source)
    ? {
        ...membershipTypeBaseMapper(dto),
        application: dto.application ? partialMembershipApplicationMapper(dto.application) : null,
        slimDepartment: slimDepartmentMapper(dto.department),
        isFeedItem: listKind === "feed",
      }
    : null
