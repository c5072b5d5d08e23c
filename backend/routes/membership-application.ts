/*
 * Lets a user apply for a membership that needs approval, and claim or reject an invitation to
 * one. Both kinds are in `state.membershipApplications`, told apart by `type`. An application
 * starts in `pending_review`; when more is asked for, the user sends new answers and then requests
 * another review. A status is changed by adding to `statusUpdates`, so the history is kept.
 * `ownApplication` guards the changes to what a user already has, while claiming has checks of its
 * own.
 */
import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import type {
  ApplicationStatus,
  MembershipAnswer,
  MembershipApplication,
} from "../data/membershipApplications"
import { isOpen, statusOf, statusUpdate } from "../data/membershipApplications"
import { membershipTypeByKey, openApplication } from "../records/membershipTypeRecord"
import { ApiError, notFound } from "../server/ApiError"
import { list, object, orNull, text } from "../server/schemas"
import { isMember } from "../shop/members"
import { checkAnswers, priceOfPeriods } from "../shop/orderMemberships"
import { InvalidOrder } from "../shop/prices"
import { membershipAnswers } from "./membershipAnswers"

type TypeKey = { Params: { membershipTypeKey: string } }
type ApplicationKey = { Params: { membershipApplicationKey: string } }
type NewApplication = {
  calculatedSum: number
  answers: MembershipAnswer[]
  requestedPeriods: { membershipPeriodKey: string }[]
}

export const membershipApplicationRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const findType = (key: string) => {
    const type = membershipTypeByKey(state, key)
    if (!type) throw notFound("Membership type")
    return type
  }

  app.post<TypeKey & { Body: NewApplication }>(
    "/v4/membership-types/:membershipTypeKey/applications",
    {
      schema: {
        body: object({
          calculatedSum: { type: "integer" },
          currency: orNull(text),
          answers: membershipAnswers,
          requestedPeriods: list(object({ membershipPeriodKey: text, discount: { type: "null" } })),
        }),
      },
    },
    async ({ params: { membershipTypeKey }, body: { calculatedSum, answers, ...body }, uid }) => {
      const type = findType(membershipTypeKey)
      if (type.type !== "needs_approval") throw new ApiError(400, "Nobody needs to apply for this")
      const current = openApplication(state, uid, membershipTypeKey)
      // A rejected application doesn't stand in the way of a new one; another that is still open
      // does.
      if (current && statusOf(current) !== "rejected")
        throw new ApiError(400, "There is an application already")

      const periodKeys = body.requestedPeriods.map(({ membershipPeriodKey }) => membershipPeriodKey)
      checkAnswers(type, answers)
      // The price is worked out here and compared with the sum that the caller reckoned with. If
      // 40000 is due, 39999 is refused, and so is 40001.
      if (priceOfPeriods(state, uid, type, periodKeys) !== calculatedSum) throw new InvalidOrder("Wrong sum")
      // Requests may just say `discount: null`, which is stored as 0. The first status update has
      // to be there from the start, as the status is read from that list.
      const application: MembershipApplication = {
        membershipApplicationKey: randomUUID(),
        membershipTypeKey,
        userKey: uid,
        type: "application",
        createdAt: Date.now(),
        requestedPeriods: periodKeys.map((membershipPeriodKey) => ({ membershipPeriodKey, discount: 0 })),
        answers,
        statusUpdates: [statusUpdate("pending_review")],
      }
      state.membershipApplications.push(application)
      return { membershipApplicationKey: application.membershipApplicationKey }
    },
  )

  // Finds an open application or invitation of this user. With no `statuses` given, any open state
  // will do.
  const ownApplication = (
    userKey: string,
    key: string,
    type: MembershipApplication["type"],
    ...statuses: ApplicationStatus[]
  ) => {
    const application = state.membershipApplications.find(
      (candidate) => candidate.membershipApplicationKey === key && candidate.userKey === userKey,
    )
    // A wrong key, another user's application, the wrong type and a closed one get the same
    // answer. The `?.` covers the first two, as undefined differs from either type.
    if (application?.type !== type || !isOpen(application)) throw notFound("Application")
    if (statuses.length > 0 && !statuses.includes(statusOf(application)))
      throw new ApiError(400, "Not in this state of the application")
    return application
  }

  app.put<ApplicationKey & { Body: { answers: MembershipAnswer[] } }>(
    "/v4/membership-types/applications/:membershipApplicationKey/upsert-answers",
    { schema: { body: object({ answers: membershipAnswers }) } },
    async ({ params, body: { answers }, uid }) => {
      const key = params.membershipApplicationKey
      // Answers can change while a review is pending too, not just after more was asked for.
      const application = ownApplication(uid, key, "application", "pending_review", "needs_more_info")
      checkAnswers(findType(application.membershipTypeKey), answers)
      // Replaces the whole list, so the caller has to send the unchanged answers as well.
      application.answers = answers
      return {}
    },
  )

  app.put<ApplicationKey>(
    "/v4/membership-types/applications/:membershipApplicationKey/request-review",
    async ({ params, uid }) => {
      const key = params.membershipApplicationKey
      // Refused while a review is pending already, so the history doesn't get the same status
      // twice in a row.
      const application = ownApplication(uid, key, "application", "needs_more_info")
      application.statusUpdates.push(statusUpdate("pending_review"))
      return {}
    },
  )

  app.put<ApplicationKey>(
    "/v4/membership-types/applications/:membershipApplicationKey/withdraw",
    async ({ params, uid }) => {
      const application = ownApplication(uid, params.membershipApplicationKey, "application")
      application.statusUpdates.push(statusUpdate("withdrawn"))
      return {}
    },
  )

  app.put<ApplicationKey>(
    "/v4/membership-types/invites/:membershipApplicationKey/claim",
    async ({ params, uid }) => {
      // Searched without regard to the user, since an invitation that nobody has claimed has
      // `userKey` null and `ownApplication` would miss it.
      const invitation = state.membershipApplications.find(
        ({ membershipApplicationKey }) => membershipApplicationKey === params.membershipApplicationKey,
      )
      if (invitation?.type !== "invitation") throw notFound("Invitation")
      const { membershipTypeKey } = invitation
      // The order decides the answer: members hear that they are members even if the invitation is
      // somebody else's or closed. These two cases are ordinary replies with a status, not errors.
      if (isMember(state, uid, membershipTypeKey)) return { membershipTypeKey, status: "already_member" }
      if (invitation.userKey !== null && invitation.userKey !== uid)
        return { membershipTypeKey, status: "claimed_by_other_user" }
      if (!isOpen(invitation)) throw notFound("Invitation")
      // From here on `ownApplication` finds the invitation for this user. Claiming one's own open
      // invitation again is a success too.
      invitation.userKey = uid
      return { membershipTypeKey, status: "success" }
    },
  )

  app.put<ApplicationKey>(
    "/v4/membership-types/invites/:membershipApplicationKey/reject",
    async ({ params, uid }) => {
      // An invitation has to be claimed before it can be rejected; until then it isn't found for
      // this user.
      const invitation = ownApplication(uid, params.membershipApplicationKey, "invitation")
      invitation.statusUpdates.push(statusUpdate("rejected"))
      return {}
    },
  )
}
