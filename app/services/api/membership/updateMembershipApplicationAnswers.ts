/*
 * Sends the answers of one membership application to the server and reads back only the outcome.
 */
import type { HttpClient } from "../HttpClient"
import { pathSegment } from "../pathSegment"
import { readOutcome } from "../readOutcome"
import type { MembershipAnswerDto } from "./MembershipAnswerDto"

export type UpsertMembershipApplicationAnswersDto = { answers: MembershipAnswerDto[] }

export const updateMembershipApplicationAnswers =
  (membershipApplicationKey: string, dto: UpsertMembershipApplicationAnswersDto) =>
  async (client: HttpClient) => {
    // A key of "", "." or ".." throws here, so the promise rejects before any request is made.
    const path = `/v4/membership-types/applications/${pathSegment(membershipApplicationKey)}/upsert-answers`
    return readOutcome(await client.put(path, dto))
  }
