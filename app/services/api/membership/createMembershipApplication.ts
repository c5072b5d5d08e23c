/*
 * Posts an application for a membership type, with the answers to its questions and the periods
 * asked for, and returns the key of the new application. The key goes into the path, while the
 * name given to readBody keeps the placeholder.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readBody } from "../readBody"
import type { MembershipAnswerDto } from "./MembershipAnswerDto"
import type { DepartmentCurrency } from "./membershipPeriodMapper"

export type CreateMembershipApplicationDto = {
  calculatedSum: number
  /** None if there is nothing to pay. */
  currency: DepartmentCurrency | null
  answers: MembershipAnswerDto[]
  /**
   * The type admits no discount but null, though the field itself must be present.
   */
  requestedPeriods: { membershipPeriodKey: string; discount: null }[]
}

export const createMembershipApplication =
  (membershipTypeKey: string, dto: CreateMembershipApplicationDto) => async (client: HttpClient) => {
    const path = `/v4/membership-types/${pathSegment(membershipTypeKey)}/applications`
    const response = await client.post<{ membershipApplicationKey: string }>(path, dto)
    return readBody(
      "POST v4/membership-types/:membershipTypeKey/applications",
      response,
      ({ membershipApplicationKey }) => ({ membershipApplicationKey }),
    )
  }
