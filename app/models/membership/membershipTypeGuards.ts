/*
 * Narrows an unknown value to a membership type whose optional parts are there, and pairs the
 * checks with the types they prove. The checks build on each other: the full ones start from the
 * model check, ask for details and a department, and then look at one more field or hand the
 * application to a guard of its own. A guard and its type have to change together, since the
 * compiler takes a type predicate at its word.
 */
import type { Department } from "../department/DepartmentModel"
import { modelAsserter } from "../helpers/modelAsserter"
import {
  isFullMembershipApplication,
  isFullMembershipApplicationWithRequestedPeriods,
  type MembershipApplicationWithDetails,
  type MembershipApplicationWithRequestedPeriods,
} from "./MembershipApplicationModel"
import { type MembershipType, MembershipTypeModel } from "./MembershipTypeModel"

type Details = NonNullable<MembershipType["details"]>
type With<Field extends keyof Details> = {
  details: Details & { [Name in Field]: NonNullable<Details[Name]> }
}
/**
 * Hides TypeScript's built-in Required in this module: this one takes field names and removes null
 * and undefined from those fields alone.
 */
type Required<Field extends keyof MembershipType> = MembershipType & {
  [Name in Field]: NonNullable<MembershipType[Name]>
}

export type FullMembershipType = MembershipType & { details: Details; department: Department }
export type FullMembershipTypeWithFullApplication = FullMembershipType & {
  application: MembershipApplicationWithDetails
}
export type FullMembershipTypeWithRequestedPeriods = FullMembershipType & {
  application: MembershipApplicationWithRequestedPeriods
}
export type FullMembershipTypeWithPeriods = FullMembershipType & With<"periods">
export type FullMembershipTypeWithQuestions = FullMembershipType & With<"questions">
export type MembershipTypeWithUserPeriods = FullMembershipType & With<"userPeriods">
export type MembershipTypeWithApplication = Required<"application">
export type MembershipTypeWithMemberDetails = Required<"memberDetails">
export type MembershipTypeWithRequiredMemberships = MembershipType & With<"_requiredMembershipTypes">

export const isMembershipType = modelAsserter(MembershipTypeModel)

/**
 * Both parts must be there, so a type with details but no department fails this and the guards
 * built on it. Boolean turns the object that && yields into true or false.
 */
export const isFullMembershipType = (value: unknown): value is FullMembershipType =>
  isMembershipType(value) && Boolean(value.details && value.department)

export const isFullMembershipTypeWithFullApplication = (
  value: unknown,
): value is FullMembershipTypeWithFullApplication =>
  isFullMembershipType(value) && isFullMembershipApplication(value.application)

export const isFullMembershipTypeWithRequestedPeriods = (
  value: unknown,
): value is FullMembershipTypeWithRequestedPeriods =>
  isFullMembershipType(value) && isFullMembershipApplicationWithRequestedPeriods(value.application)

export const isFullMembershipTypeWithPeriods = (value: unknown): value is FullMembershipTypeWithPeriods =>
  isFullMembershipType(value) && value.details.periods !== null

/**
 * Tests for null, not for emptiness: details with an empty list of questions pass.
 */
export const isFullMembershipTypeWithQuestions = (value: unknown): value is FullMembershipTypeWithQuestions =>
  isFullMembershipType(value) && value.details.questions !== null

export const isFullMembershipTypeWithUserPeriods = (value: unknown): value is MembershipTypeWithUserPeriods =>
  isFullMembershipType(value) && value.details.userPeriods !== null

export const isMembershipTypeWithApplication = (value: unknown): value is MembershipTypeWithApplication =>
  isMembershipType(value) && value.application !== null

export const isMembershipTypeWithMemberDetails = (value: unknown): value is MembershipTypeWithMemberDetails =>
  isMembershipType(value) && value.memberDetails !== null

/**
 * Looks at the one field without the model check, so a plain object that has it passes too. Null
 * and undefined give false through the optional chaining, while an empty list is truthy and counts
 * as present.
 */
export const isMembershipTypeWithRequiredMemberships = (
  value: unknown,
): value is MembershipTypeWithRequiredMemberships =>
  Boolean((value as Partial<MembershipType> | null | undefined)?.details?._requiredMembershipTypes)
