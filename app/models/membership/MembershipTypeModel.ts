/*
 * Holds one membership type with the student's application and membership in it, and runs the
 * requests that change them. Replies from the server come in through `setSelf`, which merges them
 * into what is held. `setApplication` and `outdateRequests` mark a change by the student, after
 * which replies to earlier requests can't undo it. The marks come from `pressClock`, and
 * `latestChange` keeps the newest for this type. The blocks of actions build on each other: one
 * sees on `self` just what the blocks before it have added, so their order matters.
 */
import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { openShareSheet } from "@/platform/share/openShareSheet"
import type { ApiError, RequestFunction } from "@/services/api/ApiIndex"
import { createSingleSender } from "@/services/api/createSingleSender"
import type { createMembershipApplication } from "@/services/api/membership/createMembershipApplication"
import { getMembershipType } from "@/services/api/membership/getMembershipType"
import { rejectMembershipInvite } from "@/services/api/membership/rejectMembershipInvite"
import { requestReviewOnce } from "@/services/api/membership/requestReviewOnce"
import { syncMembership } from "@/services/api/membership/syncMembership"
import { withdrawMembershipApplication } from "@/services/api/membership/withdrawMembershipApplication"
import { logger } from "@/utils/logger/LoggerIndex"
import { createDynamicLink } from "@/utils/navigation/links/createDynamicLink"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asOpenChange } from "../helpers/asOpenChange"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { openReference } from "../helpers/openReference"
import { pressClock } from "../helpers/pressClock"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { type RequestOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { DepartmentModel } from "../department/DepartmentModel"
import { SlimDepartmentModel } from "../department/SlimDepartmentModel"
import { CoverImageModel } from "../value/CoverImageModel"
import { loadMembershipType } from "./loadMembershipType"
import { MemberStatusModel } from "./MemberStatusModel"
import {
  type MembershipApplication,
  MembershipApplicationModel,
  type MembershipApplicationSnapshot,
} from "./MembershipApplicationModel"
import type { MembershipPeriod } from "./MembershipPeriodModel"
import { MembershipTypeDetailsModel } from "./MembershipTypeDetailsModel"
import { MembershipTypeSourceModel } from "./MembershipTypeSourceModel"
import { mergeMembershipType } from "./mergeMembershipType"
import type { SyncMembershipForm } from "./SyncMembershipForm"
import { transformError } from "./transformError"
import type { UserMembershipPeriod } from "./UserMembershipPeriodModel"
import { withReviewRequested } from "./withReviewRequested"

/**
 * Unwrapped twice: the function returns a request function, and that one returns the promise of
 * the result.
 */
type ApplicationResult = Awaited<ReturnType<ReturnType<typeof createMembershipApplication>>>

const MemberDetailsModel = types.model("MemberDetails", {
  /** As the member register has it. */
  fullName: types.string,
  membershipNumber: types.maybeNull(types.string),
  status: MemberStatusModel,
  isLifetime: false,
  /** The end of an active membership, or the start of one to come, if there is one that can be read. */
  timestamp: types.maybeNull(types.Date),
})

const MembershipTypeFieldsModel = types.model("MembershipType", {
  key: types.identifier,
  backgroundImage: CoverImageModel,
  createdAt: types.Date,
  logo: CoverImageModel,
  name: types.string,
  source: MembershipTypeSourceModel,
  application: types.maybeNull(MembershipApplicationModel),
  /** There if the student is, was or will be a member. */
  memberDetails: types.maybeNull(MemberDetailsModel),
  slimDepartment: SlimDepartmentModel,
  department: openReference(DepartmentModel),
  /** There once the full record has been loaded. */
  details: types.maybe(MembershipTypeDetailsModel),
  isFeedItem: false,
})

/**
 * Taken from the fields alone, since `setSelf` uses it inside the definition of the full model,
 * whose type would otherwise depend on itself.
 */
export type MembershipTypeSnapshot = SnapshotIn<typeof MembershipTypeFieldsModel>

/** A period without an end outlasts all others. */
const getEnd = ({ validTo }: UserMembershipPeriod) => validTo?.getTime() ?? Number.MAX_SAFE_INTEGER

/** A kind of membership that a department offers, as the signed-in student sees it. */
export const MembershipTypeModel = MembershipTypeFieldsModel.volatile(status("getDetails"))
  .volatile(status<"addMembership", ApiError>("addMembership"))
  .volatile(status("requestApplicationReview"))
  .volatile(status("withdrawApplication"))
  .volatile(status("rejectInvite"))
  .volatile(() => ({
    syncOnce: createSingleSender<{ kind: string }>(),
    applyOnce: createSingleSender<ApplicationResult>({ keepsLatest: true }),
    /** The student's latest press to apply, in whichever checkout, and the answer that is still to come. */
    latestApplication: {} as { press?: object; answer?: Promise<unknown> },
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get loggerMeta() {
      return { membership_type_key: self.key, name: self.name, source: self.source }
    },
    // False also where the student has no member details, as for one who has never joined.
    get isActive(): boolean {
      return self.memberDetails?.status === "active"
    },
    get isLifetimeMember(): boolean {
      return self.memberDetails?.isLifetime ?? false
    },
    get periodList(): MembershipPeriod[] {
      return [...(self.details?.periods?.values() ?? [])]
    },
    // The latest end comes first: a period without an end, then one to 2026, then one to 2025. The
    // spread makes a new array, so sorting leaves the map's order alone.
    get userPeriodList(): UserMembershipPeriod[] {
      return [...(self.details?.userPeriods?.values() ?? [])].sort((a, b) => getEnd(b) - getEnd(a))
    },
    // Tells null from a list: an empty list of questions still counts as true.
    get hasQuestions(): boolean {
      return Boolean(self.details?.questions)
    },
    /** Whether a purchase is an application that the department reviews first. */
    get requiresReview(): boolean | null {
      // Null means not known yet, which callers have to tell from false. A type that needs
      // approval gives true without an application, and false once the application is awaiting
      // completion.
      if (!self.details) return null
      return self.details.type === "needs_approval" && self.application?.status !== "awaiting_completion"
    },
    get addMembershipErrorMessage(): string | undefined {
      return self.addMembershipStatus === "error" ? transformError(self.addMembershipError?.code) : undefined
    },
    // Null both before the details are loaded and where nothing is required.
    get requiredMembershipTypes() {
      return self.details?._requiredMembershipTypes ?? null
    },
  }))
  .views((self) => ({
    get showMembershipDetailFooter(): boolean {
      // An invite-only type shows the footer just to a student who has an application there.
      if (!self.details || self.isLifetimeMember) return false
      return self.details.type !== "invite_only" || self.application !== null
    },
    // Counts the required types that the store holds, which can be fewer than the type lists.
    get requiredMembershipCount(): number {
      return self.requiredMembershipTypes?.membershipTypeList.length ?? 0
    },
    get activeRequiredMembershipCount(): number {
      return self.requiredMembershipTypes?.membershipTypeList.filter(({ isActive }) => isActive).length ?? 0
    },
  }))
  .views((self) => ({
    get requiresAdditionalMemberships(): boolean {
      // Those that the app doesn't support are for the server to check.
      if (!self.requiredMembershipTypes || self.requiredMembershipCount === 0) return false
      const { combinationType, membershipTypes } = self.requiredMembershipTypes
      // With "any", one active membership is enough, and a lack is certain only if the store holds
      // all the listed types: with three listed, two held and none active, this is false, as the
      // third may be active. Otherwise each held type has to be active: one active of two gives
      // true.
      return combinationType === "any"
        ? self.activeRequiredMembershipCount === 0 && self.requiredMembershipCount === membershipTypes.size
        : self.activeRequiredMembershipCount < self.requiredMembershipCount
    },
  }))
  .actions((self) => {
    // Shared by the three actions below and kept outside the model's state, so that it is neither
    // observed nor part of a snapshot.
    let latestChange = 0
    return {
      /** Takes over a newer record. What it leaves out stays. */
      setSelf(snapshot: MembershipTypeSnapshot) {
        const held = getSnapshot(self) as MembershipTypeSnapshot
        // Puts the student's latest answers into the received questions. Without held details
        // there is nothing to keep, and the received ones are used as they are.
        const received = snapshot.details && self.details?.keepAnswers(snapshot.details)
        const merged = mergeMembershipType(held, { ...snapshot, details: received ?? snapshot.details })
        // Has to be worked out before the next line moves `latestChange`.
        const isOutdated = pressClock.isBefore(latestChange)
        // Just a full record that isn't outdated moves the mark. From then on, a list that was
        // asked for earlier can't bring back an application that this record no longer has.
        if (snapshot.details && !isOutdated) latestChange = pressClock.getKnown()
        // An outdated reply still gives its name, images and the like, but application, member
        // details and details stay as held. If no details are held yet, the default takes those of
        // the reply, so that a first full record isn't lost.
        const { application, memberDetails, details = merged.details } = isOutdated ? held : merged
        applyCheckedSnapshot(self, { ...merged, application, memberDetails, details })
      },
      /** The student has just become a member: replies to earlier requests don't know of it. */
      outdateRequests() {
        latestChange = pressClock.countAnswer()
      },
      /** Shows what the server has just done with the student's application. */
      setApplication(application: MembershipApplicationSnapshot | null) {
        // Marks the change as well as showing it: a bare assignment would be undone by the next
        // late reply.
        latestChange = pressClock.countAnswer()
        self.application = application as MembershipApplication | null
      },
    }
  })
  .actions((self) => ({
    resetAddMembershipError() {
      resetStatus(self, "addMembership")
    },
  }))
  .actions((self) => {
    // Set by a call that wants a load and cleared by the load that serves it.
    let isOutdated = false
    let latestLoad = Promise.resolve()
    const load = asyncAction(self, function* (): Flow {
      while (isOutdated) {
        // Cleared before the request goes out. A call during the load sets it again and gets one
        // more round; clearing it afterwards would lose that call.
        isOutdated = false
        yield* loadMembershipType(self, "getDetails", self.key, self.setSelf)
      }
    })
    return {
      /** What is asked for during a load may be newer than its reply, so that another one follows. */
      getDetails(): Promise<void> {
        isOutdated = true
        // During a load no second one starts: the running loop sees the flag, and the caller gets
        // its promise, which ends after the last round.
        if (self.getDetailsStatus !== "pending") latestLoad = load()
        return latestLoad
      },
    }
  })
  .actions((self) => ({
    /** Connects a membership that an outside registry keeps. */
    syncMembership: asyncAction(self, function* (form: SyncMembershipForm): Flow {
      const send: RequestFunction<{ kind: string }> = (client) => {
        // Thrown before anything is sent, so a form for another registry never gets to the server.
        // The action then ends with the status "error".
        if (form.source !== self.source) throw new Error("Membership sources are not matching")
        const metadata = { source: form.source, ...form.fields }
        return syncMembership({ membershipTypeKey: self.key, metadata })(client)
      }
      // Looks up whether an earlier try got through. A failed look-up returns its failure and an
      // active membership its good result, while undefined means that the server answered and
      // there is no active membership.
      const findMembership: RequestFunction<{ kind: string } | undefined> = async (client) => {
        const result = await getMembershipType(self.key)(client)
        return result.kind !== "ok" || result.membershipType?.memberDetails?.status === "active"
          ? result
          : undefined
      }
      // For a student who is active already, the look-up would find that membership and prove
      // nothing about this request, so it is sent directly.
      const request = self.isActive ? send : self.syncOnce(self.key, send, findMembership)
      yield* runRequest(self, "addMembership", asOpenChange(request), () => {
        // Before the list is asked for: the other way round, that list would count as outdated
        // itself and its member details would be ignored.
        self.outdateRequests()
        void self.rootStore.membershipStore.getOwnedMemberships()
        // Logs the type's data and not the form, which holds the personal number.
        logger.recordUserAction("sync_membership", self.key, self.loggerMeta)
      })
    }),
    requestApplicationReview: asyncAction(self, function* (): Flow<RequestOutcome | undefined> {
      const { application, requestApplicationReviewStatus } = self
      // Undefined tells the caller that nothing was sent: there is no application with details, or
      // an earlier press is still under way.
      if (!application?.details || requestApplicationReviewStatus === "pending") return undefined

      // Kept from before the request, as `self.application` may be another one when the reply
      // comes.
      const { key } = application
      return yield* runRequest(
        self,
        "requestApplicationReview",
        asOpenChange(requestReviewOnce({ membershipTypeKey: self.key, applicationKey: key })),
        () => {
          const current: MembershipApplication | null = self.application
          // Changes a copy and hands it to `setApplication`, so that replies from before the
          // request for review don't bring back the old status.
          if (current?.key === key) self.setApplication(withReviewRequested(getSnapshot(current)))
          logger.recordUserAction("request_membership_application_review", self.key, self.loggerMeta)
        },
      )
    }),
    share: asyncAction(self, function* (): Flow {
      const { key, name, details, logo } = self
      logger.log(`shareMembership with key ${key}`)
      try {
        // The description is left undefined if the details haven't been loaded.
        const socialMeta = { title: name, descriptionText: details?.description, imageUrl: logo.url.lg }
        const link: string = yield createDynamicLink({ page: "membership", key, socialMeta })
        yield openShareSheet(`Check out this membership in Kivo: ${link}`)
        // Reached just when the share sheet has ended without an error.
        void logger.analytics.logShareMembership(key)
      } catch (error) {
        // Errors end here in the log: sharing has no status that could show them.
        logger.error(error, `Error while sharing membership ${key}`)
      }
    }),
  }))
  .actions((self) => {
    // Builds both ways to end an application. `name` picks the status that is used, so that a
    // withdrawal and a rejection are tracked apart.
    const endApplication = (
      name: "withdrawApplication" | "rejectInvite",
      requestFor: (applicationKey: string) => RequestFunction<{ kind: string }>,
      userAction: string,
    ) =>
      asyncAction(self, function* (): Flow<RequestOutcome | undefined> {
        const key = self.application?.key
        if (!key || self[`${name}Status`] === "pending") return undefined

        const outcome = yield* runRequest(self, name, asOpenChange(requestFor(key)), () => {
          // Another one may have come in the meantime.
          if (self.application?.key === key) self.setApplication(null)
          logger.recordUserAction(userAction, self.key, self.loggerMeta)
        })
        if (outcome === "done") return outcome

        // The server refuses to end it twice, also where only the first answer got lost.
        yield self.getDetails()
        // Still there after the load, or the load failed too: the refusal stands. If the key is
        // gone, the application has ended after all.
        if (self.application?.key === key) return outcome
        // Clears the error of the refused request, which would otherwise stay next to the "done"
        // that is returned.
        resetStatus(self, name)
        return "done"
      })

    return {
      withdrawApplication: endApplication(
        "withdrawApplication",
        withdrawMembershipApplication,
        "withdraw_membership_application",
      ),
      rejectInvite: endApplication("rejectInvite", rejectMembershipInvite, "reject_membership_invite"),
    }
  })

/**
 * An interface is referred to by name, which lets `RequiredMembershipTypesModel` use this type
 * although the model contains that one through its details.
 */
export interface MembershipType extends Instance<typeof MembershipTypeModel> {}
