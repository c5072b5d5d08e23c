/*
 * Sells periods of one membership type, or applies for them where a review comes first. purchase
 * picks the way: without a review the order goes to runPurchase, otherwise
 * createMembershipApplication reads the filled form and hands it to sendApplication, or to
 * changeApplication if one is in review already. The application lives on the membership type,
 * which several carts can share, so presses in different carts wait for each other through its
 * latestApplication. A failure that the student has left before seeing is returned as an
 * UnseenFailure.
 */
import { applySnapshot, getSnapshot, type Instance, toGenerator, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import { asChange } from "@/services/api/asChange"
import type { MembershipPurchaseDto } from "@/services/api/cart/initPurchase"
import type { MembershipAnswerDto } from "@/services/api/membership/MembershipAnswerDto"
import {
  createMembershipApplication,
  type CreateMembershipApplicationDto,
} from "@/services/api/membership/createMembershipApplication"
import { findMembershipApplication } from "@/services/api/membership/findMembershipApplication"
import { requestReviewOnce } from "@/services/api/membership/requestReviewOnce"
import {
  updateMembershipApplicationAnswers,
  type UpsertMembershipApplicationAnswersDto,
} from "@/services/api/membership/updateMembershipApplicationAnswers"
import { logger } from "@/utils/logger/LoggerIndex"
import { sortByIndex } from "@/utils/sortByIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { modelAsserter } from "../helpers/modelAsserter"
import { openChanges } from "../helpers/openChanges"
import { openReference } from "../helpers/openReference"
import { runRequest } from "../helpers/runRequest"
import { type RequestOutcome, status } from "../helpers/status"
import type { MembershipApplication } from "../membership/MembershipApplicationModel"
import type { MembershipQuestion } from "../membership/MembershipQuestionModel"
import {
  type FullMembershipType,
  type FullMembershipTypeWithQuestions,
  isFullMembershipType,
  isFullMembershipTypeWithQuestions,
} from "../membership/membershipTypeGuards"
import { type MembershipType, MembershipTypeModel } from "../membership/MembershipTypeModel"
import { cartFactory } from "./cartFactory"
import type { CancelToken } from "./CartPurchaseModel"
import { followOffer } from "./followOffer"
import { copyMembershipAnswers } from "./isMembershipQuestionAnswer"
import { type MembershipEntryCategory, MembershipEntryCategoryModel } from "./MembershipEntryCategoryModel"
import { MembershipQuestionAnswerModel } from "./MembershipQuestionAnswerModel"
import { toMembershipCart } from "./toMembershipCart"

/**
 * setApplicationForm reads just the values, so the keys don't reach the cart.
 */
export type ApplicationForm = Record<string, MembershipQuestion>

/** Why an application has failed, for a student who had left by then. */
export type UnseenFailure = "refused" | "otherPeriod"

/** Lifetime periods come first. */
const getEnd = ({ period }: MembershipEntryCategory) =>
  period?.isLifetime ? 0 : (period?.validTo?.getTime() ?? Infinity)

/** The cart for periods of one membership type. */
export const MembershipCartModel = cartFactory("MembershipCart", MembershipEntryCategoryModel)
  .props({
    membershipType: openReference(MembershipTypeModel),
    /** The student's answers to the membership type's questions. */
    applicationForm: types.array(MembershipQuestionAnswerModel),
    /** Since the student last came to the form. */
    hasSubmittedApplicationForm: false,
  })
  .volatile(status("updateApplicationAnswers"))
  .volatile(() => ({ latestPress: undefined as object | undefined }))
  .views((self) => ({
    get hostName(): string {
      return self.membershipType?.name ?? ""
    },
    get answersDto(): MembershipAnswerDto[] {
      return self.applicationForm.map(({ dto }) => dto)
    },
    get periodKeys(): string[] {
      return self.addedEntryCategories.map(({ key }) => key)
    },
    get requestedPeriods() {
      return self.addedEntryCategories.map((category) => category.requestedMembershipPeriodDto)
    },
    // Asks whether the cart holds answers at all, not whether each required question has one. A
    // type with only optional questions can be bought with an empty form.
    get readyForCheckout(): boolean {
      const questions = self.membershipType?.details?.questions ?? []
      const hasToAnswer = questions.some(({ isRequired }) => isRequired)
      return self.hasItems && !(hasToAnswer && self.applicationForm.length === 0)
    },
    get sortedEntryCategories(): MembershipEntryCategory[] {
      // Copied first, since sort works in place. Periods without an end count as Infinity and go
      // last. Two of them subtract to NaN, which sort takes for equal, so they keep their order.
      return [...self.entryCategories].sort((a, b) => getEnd(a) - getEnd(b))
    },
    get shouldUpdateApplicationAnswersOnRequest(): boolean {
      return self.membershipType?.application?.requestedAnswersUpdate ?? false
    },
    get applicationInReview(): MembershipApplication | undefined {
      const application = self.membershipType?.application
      return application?.status === "pending_review" ? application : undefined
    },
    // Wider than applicationInReview: an application that needs more info also has answers to
    // update.
    get shouldUpdateApplicationAnswers(): boolean {
      const applicationStatus = self.membershipType?.application?.status
      return applicationStatus === "pending_review" || applicationStatus === "needs_more_info"
    },
  }))
  .views((self) => ({
    /** Perhaps for other periods than those of the application that is being reviewed. */
    get needsNewApplication(): boolean {
      // With an application for the autumn, a cart with the spring gives true, one with the autumn
      // false. An empty cart asks for nothing and gives false.
      const { applicationInReview, periodKeys } = self
      if (!applicationInReview || periodKeys.length === 0) return false
      return !applicationInReview.isForPeriods(periodKeys)
    },
    /** The student has applied already, but not for these. */
    isForOtherPeriod(periodKeys: string[]): boolean {
      const { shouldUpdateApplicationAnswers, membershipType } = self
      // Compared with false because the chain gives undefined where there is no application, and
      // that mustn't count as another period.
      return shouldUpdateApplicationAnswers && membershipType?.application?.isForPeriods(periodKeys) === false
    },
    get purchaseErrorMessage(): string | undefined {
      // Follows the cart as it is now, so the message goes when the student returns to the period
      // they applied for or withdraws the application.
      return this.isForOtherPeriod(self.periodKeys)
        ? translate("error.apply-for-membership.other-period")
        : undefined
    },
  }))
  .views((self) => ({
    get initPurchaseDto(): MembershipPurchaseDto {
      const { partialDtoPayload, meta, membershipType, requestedPeriods, answersDto } = self
      return {
        type: "membership",
        payload: {
          ...partialDtoPayload,
          membershipTypeKey: meta.hostKey,
          membershipApplicationKey: membershipType?.application?.key ?? null,
          requestedPeriods,
          answers: answersDto,
        },
      }
    },
    get createMembershipApplicationDto(): CreateMembershipApplicationDto {
      const { partialDtoPayload, answersDto, requestedPeriods } = self
      return { ...partialDtoPayload, answers: answersDto, requestedPeriods }
    },
    get upsertMembershipApplicationAnswersDto(): UpsertMembershipApplicationAnswersDto {
      return { answers: self.answersDto }
    },
  }))
  .views((self) => ({
    /** To be read at the press: whoever leaves the form empties it. */
    get filledForm() {
      // Emptying the form later doesn't change this snapshot. Its identity counts as well:
      // sendAnswers compares it by === with the failed answers to see whether they are still its
      // own.
      return {
        answers: getSnapshot(self.applicationForm),
        periodKeys: self.periodKeys,
        newApplication: self.createMembershipApplicationDto,
        update: self.upsertMembershipApplicationAnswersDto,
      }
    },
  }))
  .actions((self) => ({
    setApplicationForm(form: ApplicationForm) {
      // The form's check leaves the questions in an order of its own.
      const questions = Object.values(form).sort(sortByIndex)
      // Updates the array that the cart already has, in the questions' own order.
      applySnapshot(self.applicationForm, copyMembershipAnswers(questions))
      self.hasSubmittedApplicationForm = true
    },
    resetHasSubmittedApplicationForm() {
      self.hasSubmittedApplicationForm = false
    },
    resetApplicationForm() {
      self.applicationForm.clear()
    },
    /** Starts anew, with the periods and answers of an application that may have come or changed since. */
    followApplication() {
      // While a session is open, the cart has to keep what is being paid for.
      if (self.session || !self.membershipType) return
      applySnapshot(self, toMembershipCart(self.key, self.membershipType))
    },
    // filter makes a new array before the first quantity is set, so the loop isn't disturbed when
    // a category leaves addedEntryCategories.
    removeLifetimeEntries() {
      self.addedEntryCategories
        .filter(({ period }) => period?.isLifetime)
        .forEach((category) => category.setQuantity(0))
    },
    // A category that has lost its period counts as not lifetime and is removed here too.
    removeNonLifetimeEntries() {
      self.addedEntryCategories
        .filter(({ period }) => !period?.isLifetime)
        .forEach((category) => category.setQuantity(0))
    },
    afterAttach() {
      // Passed as a function, so that prices and ownership can be read again after a load. A
      // category without a period is left out of the offer, and an owned one gets 0, which takes
      // it out of an open cart.
      followOffer(self, () =>
        Object.fromEntries(
          self.entryCategories.flatMap(({ key, period }) =>
            // An earlier payment may have gone through meanwhile.
            period
              ? [[key, { listPrice: period.netPrice, maxEntryCount: period.alreadyOwned ? 0 : null }]]
              : [],
          ),
        ),
      )
    },
    // Resolves at once if there is no membership type, so a caller can wait for it in either case.
    loadOffer: (): Promise<unknown> => self.membershipType?.getDetails() ?? Promise.resolve(),
    onCheckoutSuccess() {
      // Comes before the reload, so that a request from before the purchase doesn't pass for the
      // present state. The reload isn't waited for.
      self.membershipType?.outdateRequests()
      self.membershipType?.details?.setFailedAnswers(undefined)
      void self.membershipType?.getDetails()
    },
  }))
  .actions((self) => {
    /** Sends the answers of an application that exists, and then perhaps asks for a new review. */
    const sendAnswers = (userAction: string, shouldRequestReview: boolean) =>
      asyncAction(self, function* (form: typeof self.filledForm = self.filledForm): Flow<
        RequestOutcome | undefined
      > {
        const { membershipType } = self
        const { application, details } = membershipType ?? {}
        // Gives undefined and not "error": there is nothing to send to, or a save is already out.
        if (!membershipType || !application || !details || self.updateApplicationAnswersStatus === "pending")
          return undefined

        // Kept for the check after the wait, by which time the membership type may have another
        // application or none.
        const { key } = application
        const update = updateMembershipApplicationAnswers(key, form.update)
        const review = requestReviewOnce({ membershipTypeKey: membershipType.key, applicationKey: key })
        // The steps are passed as functions, so saveAnswers decides when they run. The review is
        // left out unless the department has asked for the answers.
        const outcome = yield* runRequest(
          self,
          "updateApplicationAnswers",
          asChange((client) =>
            details.saveAnswers(
              form.answers,
              () => update(client),
              shouldRequestReview ? () => review(client) : undefined,
            ),
          ),
          () => logger.recordUserAction(userAction, membershipType.key, membershipType.loggerMeta),
        )
        // Tells where the application stands now, and what the server has of a failed save.
        void membershipType.getDetails()
        // Whoever has sent later ones hears of those, and nobody misses the answers of a withdrawn application.
        const isMissed = details.failedAnswers === form.answers && membershipType.application?.key === key
        // Undefined means that the failure no longer concerns these answers.
        // createMembershipApplication then returns no UnseenFailure for it.
        return outcome === "done" || isMissed ? outcome : undefined
      })

    return {
      updateApplicationAnswers: sendAnswers("update_membership_answers", false),
      updateApplicationAnswersOnRequest: sendAnswers("update_membership_answers_on_request", true),
    }
  })
  .actions((self) => ({
    /**
     * Sends the answers of an application that is being reviewed, if it is for the same periods. Before the student can
     * apply for others, they have to withdraw it.
     */
    changeApplication: asyncAction(self, function* (form: typeof self.filledForm): Flow<
      RequestOutcome | undefined
    > {
      const { membershipType } = self
      if (!membershipType) return undefined

      // Status and periods have to be the server's present ones, since the application may have
      // been reviewed or sent from another phone.
      yield membershipType.getDetails()
      // Without fresh details it can't be told what the answers would change, so nothing is sent.
      if (membershipType.getDetailsStatus === "error") return "error"

      // Whoever has been reviewed meanwhile doesn't apply any more.
      if (!self.applicationInReview?.isForPeriods(form.periodKeys)) return "error"
      // An application without answers has nothing to change and already stands as the student
      // wants it.
      return form.answers.length > 0 ? yield* toGenerator(self.updateApplicationAnswers(form)) : "done"
    }),
  }))
  .actions((self) => ({
    sendApplication: asyncAction(
      self,
      function* (
        membershipType: MembershipType,
        form: typeof self.filledForm,
      ): Flow<RequestOutcome | undefined> {
        const { answers, newApplication, periodKeys } = form
        const { key, application } = membershipType
        // The serialized order tells applyOnce one application from another: the same periods and
        // answers give the same string, another period a different one.
        const request = membershipType.applyOnce(
          JSON.stringify(newApplication),
          createMembershipApplication(key, newApplication),
          findMembershipApplication(key, application?.key, periodKeys),
        )
        // Runs on a throwaway object with a status of its own. The cart's purchaseStatus is left
        // to createMembershipApplication, which first has to see whether the student is still
        // there.
        const outcome = yield* runRequest(
          { env: self.env, ...status("application")() },
          "application",
          asChange(request),
          ({ membershipApplicationKey }) => {
            const now = Date.now()
            // Set without waiting for a reload, so that applicationInReview holds at once and the
            // next press changes this application instead of sending another.
            membershipType.setApplication({
              key: membershipApplicationKey,
              status: "pending_review",
              type: membershipType.details?.type === "invite_only" ? "invitation" : "application",
              details: { createdAt: now, statusUpdatedAt: now },
            })
            membershipType.details?.takeAnswers(answers)
            logger.recordUserAction(
              "create_membership_application",
              membershipType.key,
              membershipType.loggerMeta,
            )
          },
        )
        // The server takes only one. It may have it already, from another phone or though its answer got lost.
        return outcome === "done" ? outcome : yield* toGenerator(self.changeApplication(form))
      },
    ),
  }))
  .actions((self) => ({
    /** Applies instead of buying. The department reviews it first. */
    createMembershipApplication: asyncAction(self, function* (): Flow<UnseenFailure | undefined> {
      // A press during a purchase, or after one that is done, is ignored. After an error the
      // student may try again.
      const { membershipType, purchaseStatus } = self
      if (!membershipType?.requiresReview || purchaseStatus === "pending" || purchaseStatus === "done")
        return undefined

      // Has to come before the status is set to pending, since a status other than pending is
      // taken below to mean that the student has left.
      self.cancelCurrentPurchase()
      // Read before the first wait, because the form may be empty or the periods changed when it
      // ends.
      const form = self.filledForm
      const { latestApplication } = membershipType
      // An empty object equals only itself, so it marks this one press. On latestApplication it
      // tells the latest press for the membership type, whichever cart it came from, and on the
      // cart the latest one there.
      const press = {}
      latestApplication.press = press
      self.latestPress = press
      self.keepCosts()
      self.purchaseStatus = "pending"
      self.purchaseError = undefined

      // Whoever left a checkout while it was being sent has applied all the same, perhaps for something else.
      if (latestApplication.answer) yield latestApplication.answer
      // A later press in this cart takes over with its own form. If B and C both wait for A, B
      // finds C's mark here and stops, and C goes on.
      if (self.latestPress !== press) return undefined
      // Asked after the wait, since the application that was out may be in review by now.
      const answer = self.applicationInReview
        ? self.changeApplication(form)
        : self.sendApplication(membershipType, form)
      // Stored before it is waited for, so that a press in another cart can find it and queue up
      // behind it.
      latestApplication.answer = answer
      const outcome = yield* toGenerator(answer)
      // A later press may have put its own answer here, and that one has to stay.
      if (latestApplication.answer === answer) latestApplication.answer = undefined

      // Either a newer press has replaced this one in the cart, or a cancel has moved the status
      // away from pending.
      const hasLeft = self.latestPress !== press || self.purchaseStatus !== "pending"
      // An undefined outcome counts as an error too, or the checkout would stay pending. A student
      // who has left keeps the status that the cart has now.
      if (!hasLeft) self.purchaseStatus = outcome ?? "error"
      // Just the latest press for the membership type reports a failure. What an earlier one
      // wanted has been replaced.
      if (outcome !== "error" || latestApplication.press !== press) return undefined

      // Kept for those who are still in the checkout as well, since the form loses its answers
      // when it closes.
      membershipType.details?.setFailedAnswers(form.answers)
      if (!hasLeft) return undefined
      // Goes by the periods at the press, because the cart may hold others by now.
      return self.isForOtherPeriod(form.periodKeys) ? "otherPeriod" : "refused"
    }),
  }))
  .actions((self) => ({
    purchase(cancelToken: CancelToken): Promise<UnseenFailure | void> {
      // A cart without a membership type takes this way too.
      if (!self.membershipType?.requiresReview)
        return self.runPurchase(self.initPurchaseDto, self.hostName, cancelToken)
      const answer = self.createMembershipApplication()
      // The application goes on after the student has left the checkout, so it is listed among the
      // open changes while the caller gets the same promise.
      openChanges.add(answer)
      return answer
    },
  }))

export interface MembershipCart extends Instance<typeof MembershipCartModel> {}

export type FullMembershipCart = MembershipCart & { membershipType: FullMembershipType }
export type MembershipCartWithQuestions = MembershipCart & {
  membershipType: FullMembershipTypeWithQuestions
}

const isAnyMembershipCart = modelAsserter(MembershipCartModel)

/**
 * The first check has to come first, since it is what lets membershipType be read from an unknown
 * value. A cart whose type is missing or not yet full fails the second.
 */
export const isMembershipCart = (value: unknown): value is FullMembershipCart =>
  isAnyMembershipCart(value) && isFullMembershipType(value.membershipType)

export const isMembershipCartWithQuestions = (value: unknown): value is MembershipCartWithQuestions =>
  isAnyMembershipCart(value) && isFullMembershipTypeWithQuestions(value.membershipType)
