/*
 * Works out how many steps a checkout has and which one it is at, counted from 0. The current step
 * is mostly counted back from the end, because the optional question step lies before it.
 */
import type { OperationStatus } from "../helpers/status"

export type StepperState = { totalStepCount: number; currentStep: number }

type Checkout = {
  allTicketTypesHasRequestedInfo: boolean
  checkoutCompleted: boolean
  hasItems: boolean
  noFreeTickets: boolean
  purchaseStatus: OperationStatus
  shouldProcessPayment: boolean
}

const getCurrentStep = (totalStepCount: number, checkout: Checkout) => {
  const { checkoutCompleted, purchaseStatus, shouldProcessPayment } = checkout
  if (checkoutCompleted) return totalStepCount - 1
  if (purchaseStatus === "idle" || purchaseStatus === "error") {
    return totalStepCount - (shouldProcessPayment ? 3 : 2)
  }
  // Reserving a paid ticket with questions is 5 - 3 = 2, and paying is 5 - 2 = 3. A pending
  // purchase gets 0.
  return purchaseStatus === "done" && shouldProcessPayment ? totalStepCount - 2 : 0
}

/** The steps are: ticket types, questions if all have some, reserving, paying if it costs, and the end. */
export const getStepperState = (checkout: Checkout): StepperState => {
  const { allTicketTypesHasRequestedInfo, hasItems, noFreeTickets, shouldProcessPayment } = checkout
  const hasToPay = hasItems ? shouldProcessPayment : noFreeTickets
  const totalStepCount = 3 + Number(allTicketTypesHasRequestedInfo) + Number(hasToPay)
  return { totalStepCount, currentStep: getCurrentStep(totalStepCount, checkout) }
}
