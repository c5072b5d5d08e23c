/*
 * Maps the full record of a membership type. The source is checked first, and an unsupported one
 * gives null before anything else is mapped. Otherwise the fields shared with lists are joined by
 * the application, the department and `details`. The department goes in twice, as a slim copy for
 * display and as a bare key that refers to the full record, which getMembershipType maps
 * separately.
 */
import { byKey } from "@/utils/byKey"
import { sortByIndex } from "@/utils/sortByIndex"

import type { DepartmentDto } from "../department/departmentMapper"
import { slimDepartmentMapper } from "../department/slimDepartmentMapper"
import { listMapper } from "../listMapper"
import { type MembershipApplicationDto, membershipApplicationMapper } from "./membershipApplicationMapper"
import { type MembershipPeriodDto, membershipPeriodMapper } from "./membershipPeriodMapper"
import { type MembershipQuestionDto, membershipQuestionMapper } from "./membershipQuestionMapper"
import { isSupportedSource } from "./membershipTypeSources"
import {
  type MembershipTypeBaseDto,
  membershipTypeBaseMapper,
  type PartialMembershipTypeDto,
} from "./partialMembershipTypeMapper"
import { type UserMembershipPeriodDto, userMembershipPeriodMapper } from "./userMembershipPeriodMapper"

type RequiredMembershipTypesDto = {
  /**
   * Whether the student needs all of the listed memberships or just one of them.
   */
  combinationType: "all" | "any"
  membershipTypes: PartialMembershipTypeDto[]
}

/**
 * The optional lists may be missing or null, and both end up as null. An empty list stays an empty
 * collection.
 */
export type MembershipTypeDto = MembershipTypeBaseDto & {
  application?: MembershipApplicationDto | null
  department: DepartmentDto
  description: string
  membershipPeriods?: MembershipPeriodDto[] | null
  questions?: MembershipQuestionDto[] | null
  requiredMembershipTypes?: RequiredMembershipTypesDto | null
  type: "standard" | "needs_approval" | "invite_only"
  userMembershipPeriods?: UserMembershipPeriodDto[] | null
}

/**
 * Keeps references alone, as a map from key to the same key: a required type "singer" becomes {
 * singer: "singer" }. Duplicates collapse into one entry. The types themselves are mapped in
 * getMembershipType.
 */
const requiredMembershipTypesMapper = ({ combinationType, membershipTypes }: RequiredMembershipTypesDto) => ({
  combinationType,
  membershipTypes: Object.fromEntries(
    membershipTypes.map(({ membershipTypeKey }) => [membershipTypeKey, membershipTypeKey]),
  ),
})

/**
 * Lists differ in how they take a bad record. User periods go through listMapper, which reports
 * and drops it, while periods and questions use a plain map, so an error there fails the whole
 * type. For questions that is needed, since a form that lacks one couldn't be sent in properly.
 */
const detailsMapper = (dto: MembershipTypeDto) => {
  const { membershipPeriods, questions, requiredMembershipTypes, userMembershipPeriods } = dto
  // Periods carry no currency of their own, so the department's is bound once for all of them.
  const periodMapper = membershipPeriodMapper(dto.department.currency ?? null)

  return {
    description: dto.description,
    periods: membershipPeriods ? byKey(membershipPeriods.map(periodMapper)) : null,
    questions: questions ? questions.map(membershipQuestionMapper).sort(sortByIndex) : null,
    type: dto.type,
    userPeriods: userMembershipPeriods
      ? byKey(listMapper(userMembershipPeriodMapper, userMembershipPeriods))
      : null,
    _requiredMembershipTypes: requiredMembershipTypes
      ? requiredMembershipTypesMapper(requiredMembershipTypes)
      : null,
  }
}

/** Maps a membership type's own page. One that the app doesn't support gives null. */
export const membershipTypeMapper = (dto: MembershipTypeDto) =>
  isSupportedSource(dto.source)
    ? {
        ...membershipTypeBaseMapper(dto),
        application: membershipApplicationMapper(dto),
        slimDepartment: slimDepartmentMapper(dto.department),
        department: dto.department.departmentKey,
        details: detailsMapper(dto),
      }
    : null
