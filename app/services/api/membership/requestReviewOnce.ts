import type { RequestFunction } from "../HttpClient"
import { getMembershipType } from "./getMembershipType"
import { requestMembershipApplicationReview } from "./requestMembershipApplicationReview"

type Application = { membershipTypeKey: string; applicationKey: string }

/** The server refuses a second request, also where only the answer to the first got lost: then it is asked. */
export const requestReviewOnce =
  ({ membershipTypeKey, applicationKey }: Application): RequestFunction<{ kind: string }> =>
  async (client) => {
    const result = await requestMembershipApplicationReview(applicationKey)(client)
    if (result.kind === "ok") return result

    const current = await getMembershipType(membershipTypeKey)(client)
    const application = current.kind === "ok" ? current.membershipType?.application : undefined
    const isTaken = application?.key === applicationKey && application.status === "pending_review"
    return isTaken ? { kind: "ok" } : result
  }
