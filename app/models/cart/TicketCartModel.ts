/*
 * Extends the generic cart with an activity's questions, the buyer's answers and the ticket order
 * itself. Ticket types become entry categories once the cart is attached, and the categories that
 * hold entries then feed the views for questions, discounts and the order. Submitted answers are
 * written to the single entries, from which `requestedTickets` and then `initPurchaseDto` are
 * derived. `purchase` hands that order to the factory's `runPurchase`, which comes back to
 * `loadOffer` when the order is turned down.
 */
import type { Instance } from "mobx-state-tree"

import type { RequestedTicketDto, TicketPurchaseDto } from "@/services/api/cart/initPurchase"
import { Time } from "@/utils/Time"

import { ActivityModel } from "../activity/ActivityModel"
import { modelAsserter } from "../helpers/modelAsserter"
import { openReference } from "../helpers/openReference"
import { cartFactory } from "./cartFactory"
import type { CancelToken } from "./CartPurchaseModel"
import { followOffer } from "./followOffer"
import { getStepperState, type StepperState } from "./getStepperState"
import { getRequestedInfoAnswer, type RequestedInfoForm } from "./RequestedInfoForm"
import { type RequestedInfoListItem, TicketEntryCategoryModel } from "./TicketEntryCategoryModel"
import { toEntryCategories } from "./toTicketCart"
import { transformError } from "./transformError"

const FRESH_TIME = Time.MINUTE

/** Spreads the purchases at a release over this time. */
const FRESH_RELEASE_DELAY = 20 * Time.SECOND

/** The cart for tickets to one activity. */
export const TicketCartModel = cartFactory("TicketCart", TicketEntryCategoryModel)
  .props({
    activity: openReference(ActivityModel),
    showCounterTooltip: true,
    /** Since the buyer last came to the questions. */
    hasSubmittedRequestedInfo: false,
  })
  .views((self) => ({
    get hostName(): string {
      return self.activity?.title ?? ""
    },
    // An activity without any ticket types in its list gives true, as `every` does on an empty
    // array; an activity that can't be resolved gives false.
    get allTicketTypesHasRequestedInfo(): boolean {
      return self.activity?.ticketTypes?.every(({ hasRequestedInfo }) => hasRequestedInfo) ?? false
    },
    get noFreeTickets(): boolean {
      return self.activity?.ticketTypes?.every(({ listPrice }) => listPrice !== 0) ?? true
    },
    get requestedInfoList(): RequestedInfoListItem[] {
      return self.addedEntryCategories.flatMap(({ requestedInfoList }) => requestedInfoList)
    },
    get hasDiscountCodes(): boolean {
      return self.addedEntryCategories.some(({ ticketType }) => ticketType?.hasDiscountCodes)
    },
    // Only the upper end is tested, so a start date that still lies ahead counts too. With a start
    // at 12:00:00 this holds until 12:01:00.
    get containsFreshRelease(): boolean {
      return self.addedEntryCategories.some(
        ({ ticketType }) => ticketType && Date.now() < ticketType.startDate.getTime() + FRESH_TIME,
      )
    },
    // Gives one element per ticket, not per type: three entries of one type become three elements
    // with the same discount and key, each with its own answers.
    get requestedTickets(): RequestedTicketDto[] {
      return self.addedEntryCategories.flatMap(({ entries, discountDto, key }) =>
        entries.map(({ requestedTicketDto }) => ({
          ...requestedTicketDto,
          discount: discountDto,
          ticketTypeKey: key,
        })),
      )
    },
    // The name is left out altogether when the error names no ticket type or one that the activity
    // doesn't list.
    get purchaseErrorMessage(): string | undefined {
      const { activity, purchaseError, totalNumberOfEntries } = self
      const ticketTypes = activity?.ticketTypes
      if (!purchaseError || !ticketTypes) return undefined
      const ticketTypeKey = purchaseError.metadata?.ticketTypeKey
      const ticketTypeName = ticketTypes.find(({ key }) => key === ticketTypeKey)?.name
      return transformError(purchaseError.code, {
        count: totalNumberOfEntries,
        ...(ticketTypeName !== undefined && { ticketTypeName }),
      })
    },
  }))
  .views((self) => ({
    get hasRequestedInfo(): boolean {
      return self.requestedInfoList.length > 0
    },
    // Looks only at whether an answer is stored, which works because cleared answers are deleted
    // from the entry. One ticket without a required answer is enough to make this true.
    get hasMissingRequiredInfo(): boolean {
      return self.requestedInfoList.some(
        ({ requestedInfo, ticketEntries }) =>
          requestedInfo.isRequired &&
          ticketEntries.some(({ requestedInfoAnswers }) => !requestedInfoAnswers.has(requestedInfo.id)),
      )
    },
    get showDiscountCodeCard(): boolean {
      return self.hasDiscountCodes && self.discountCodeStore !== null && self.purchaseStatus !== "done"
    },
    get initPurchaseDto(): TicketPurchaseDto {
      const { partialDtoPayload, meta, requestedTickets } = self
      return {
        type: "ticket",
        payload: { ...partialDtoPayload, activityKey: meta.hostKey, requestedTickets },
      }
    },
    get stepperState(): StepperState {
      return getStepperState(self)
    },
  }))
  .views((self) => ({
    get readyForCheckout(): boolean {
      return self.hasItems && !self.hasMissingRequiredInfo
    },
  }))
  .views((self) => ({
    // A cart without questions needs the flag as well, which `setRequestedInfoAnswers` sets even
    // for an empty form.
    get readyForCheckoutWithRequestedInfo(): boolean {
      return self.readyForCheckout && self.hasSubmittedRequestedInfo
    },
  }))
  .actions((self) => ({
    /** Keeps each ticket's answers. An answer that was cleared goes. */
    setRequestedInfoAnswers(form: RequestedInfoForm) {
      // The form is nested by ticket type key, question id and the ticket's position among the
      // entries. Positions arrive as strings, hence `Number`. Those without a matching entry are
      // skipped.
      for (const [ticketTypeKey, questions] of Object.entries(form)) {
        const entries = self.entryCategoryMap.get(ticketTypeKey)?.entries
        for (const [id, fields] of Object.entries(questions)) {
          for (const [index, field] of Object.entries(fields)) {
            const answer = getRequestedInfoAnswer(field)
            if (answer) entries?.[Number(index)]?.setRequestedInfoAnswer(answer)
            else entries?.[Number(index)]?.removeRequestedInfoAnswer(id)
          }
        }
      }
      self.hasSubmittedRequestedInfo = true
    },
    resetHasSubmittedRequestedInfo() {
      self.hasSubmittedRequestedInfo = false
    },
    setShowCounterTooltip(showCounterTooltip: boolean) {
      self.showCounterTooltip = showCounterTooltip
    },
    afterAttach() {
      // Calls the imported helper, not the cart's action of the same name. It gets a function, so
      // the ticket types are read when that runs, not here.
      followOffer(self, () => toEntryCategories(self.activity?.ticketTypes))
    },
    // Replaces the factory's default, which resolves at once. It loads by the host key, so it
    // doesn't depend on the `activity` reference resolving.
    loadOffer: (): Promise<unknown> => self.rootStore.activityStore.getActivityByKey(self.meta.hostKey),
    onCheckoutSuccess() {
      const { activityStore, ticketStore, settingsStore } = self.rootStore
      void ticketStore.getTicketsByActivity(self.meta.hostKey)
      void activityStore.getActivityByKey(self.meta.hostKey)
      if (!settingsStore.beenPromtedForFoodPreferences) settingsStore.toggleBeenPromtedForFoodPreferences()
    },
    purchase(cancelToken: CancelToken): Promise<void> {
      // A random value of 0.25 gives a wait of 5 seconds. The order is built before the wait, from
      // the cart as it is at the call.
      const delay = self.containsFreshRelease ? Math.random() * FRESH_RELEASE_DELAY : 0
      return self.runPurchase(self.initPurchaseDto, self.hostName, cancelToken, delay)
    },
  }))

export interface TicketCart extends Instance<typeof TicketCartModel> {}

export const isTicketCart = modelAsserter(TicketCartModel)
