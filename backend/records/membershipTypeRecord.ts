/*
 * Builds the shorter record of a membership type for one user and holds the lookups that the
 * fuller record, tickets and offers share. A type is combined with the user's leading membership,
 * their open application and the department behind it. Requirements are expanded into the same
 * short records.
 */
import type { PartialMembershipTypeDto } from "../../app/services/api/membership/partialMembershipTypeMapper"
import type { State } from "../createState"
import { isOpen, statusOf } from "../data/membershipApplications"
import type { MembershipType, Requirement } from "../data/membershipTypes"
import { leadingMembership, memberStatus, membershipsOf } from "../shop/members"
import { partialDepartment, slimDepartment } from "./departmentRecord"

export const departmentOf = (state: State, { departmentKey }: MembershipType) =>
  state.departments.find((department) => department.departmentKey === departmentKey)!

/**
 * Searches from the end, so the latest is the one added last; this holds as long as new
 * applications are appended and the list isn't sorted otherwise.
 */
export const latestApplication = (state: State, userKey: string, membershipTypeKey: string) =>
  state.membershipApplications.findLast(
    (application) => application.userKey === userKey && application.membershipTypeKey === membershipTypeKey,
  )

/**
 * Looks at the latest application alone. If that one is closed the result is undefined, even if an
 * older one were still open.
 */
export const openApplication = (state: State, userKey: string, membershipTypeKey: string) => {
  const application = latestApplication(state, userKey, membershipTypeKey)
  return application && isOpen(application) ? application : undefined
}

const memberDetails = (state: State, userKey: string, { membershipTypeKey }: MembershipType) => {
  // One reading of the clock serves both the choice of membership and its status, so the two can't
  // fall on different sides of an expiry.
  const now = Date.now()
  const membership = leadingMembership(membershipsOf(state, userKey, membershipTypeKey), now)
  if (!membership) return null

  const { firstName, lastName } = state.accounts.find((account) => account.userKey === userKey)!
  // The timestamp depends on the status: a pending membership gives the date it starts, any other
  // status the date it ends. One that runs from January to June shows January while pending and
  // June afterwards.
  const status = memberStatus(membership, now)
  return {
    fullName: `${firstName} ${lastName}`,
    membershipId: membership.memberNumber,
    status,
    timestamp: status === "pending" ? membership.validFrom : membership.validTo,
  }
}

/**
 * The user needs an account only if they hold a membership, since the name is read after that
 * check. The application carries a partial department with follow details, while the type itself
 * has a slim one.
 */
export const partialMembershipType = (state: State, userKey: string, type: MembershipType) => {
  const { membershipTypeKey, name, backgroundImage, logo, createdAt, source } = type
  const department = departmentOf(state, type)
  const application = openApplication(state, userKey, membershipTypeKey)
  return {
    membershipTypeKey,
    name,
    backgroundImage,
    logo,
    createdAt,
    source,
    memberDetails: memberDetails(state, userKey, type),
    application: application
      ? {
          membershipApplicationKey: application.membershipApplicationKey,
          status: statusOf(application),
          type: application.type,
          department: partialDepartment(state, userKey, department),
        }
      : null,
    department: slimDepartment(department),
  } satisfies PartialMembershipTypeDto
}

export const membershipTypeByKey = (state: State, key: string) =>
  state.membershipTypes.find(({ membershipTypeKey }) => membershipTypeKey === key)

/**
 * Null means nothing is required and stays null. The expansion stops after one level, because the
 * partial record doesn't include a type's own requirements; adding them there could make types
 * that require each other recurse without end.
 */
export const requirementRecord = (state: State, userKey: string, required: Requirement | null) =>
  required && {
    combinationType: required.combinationType,
    membershipTypes: required.membershipTypeKeys.map((key) =>
      partialMembershipType(state, userKey, membershipTypeByKey(state, key)!),
    ),
  }
