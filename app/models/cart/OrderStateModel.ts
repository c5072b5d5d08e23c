import { types } from "mobx-state-tree"

import type { CartStatus } from "./CartStatusModel"

/**
 * | An order is | as long as                  | To settle it, the app           | The next order of the same thing      |
 * | ----------- | --------------------------- | ------------------------------- | ------------------------------------- |
 * | prepared    | it hasn't been sent         | forgets it                      | goes out                              |
 * | sent        | its request is out          | waits for the answer            | free: waits. Paid: goes out           |
 * | unanswered  | the app has no key for it,  | free: looks for what it gives   | waits until it's found or too late    |
 * |             | as no answer came           | paid: lets its time run out     | goes out: nobody can pay for it       |
 * | missing     | it is free, and can't be    | looks for it once more          | goes out after that, if its checkout  |
 * |             | found in time               |                                 | is still open                         |
 * | reserved    | the server holds it unpaid  | cancels it                      | is this one, or goes out after that.  |
 * |             |                             |                                 | If the cancellation fails, it doesn't |
 * | refused     | the checkout says why       | cancels it                      | goes out                              |
 * | entrusted   | the app has ended, and the  | asks                            | isn't possible                        |
 * |             | server works on it: it's    |                                 |                                       |
 * |             | free, and needs no buyer    |                                 |                                       |
 * | paying      | money may have moved        | asks; cancels what stays unpaid | isn't possible                        |
 * | completed   | its buyer doesn't know yet  | tells them                      | is this one, or is dropped: its buyer |
 * |             |                             |                                 | hears of this one, and orders again   |
 * | failed      | its buyer doesn't know yet  | tells them                      | goes out                              |
 * | unclear     | its buyer doesn't know yet  | tells them whom to ask          | goes out                              |
 * | over        | nothing is left to do       |                                 | goes out                              |
 *
 * The next order is this one only if it is the very same, in the same run of the app.
 */
export const OrderStateModel = types.enumeration("OrderState", [
  ...["prepared", "sent", "unanswered", "missing", "reserved", "refused", "entrusted", "paying"],
  ...["completed", "failed", "unclear", "over"],
] as const)
type OrderState = typeof OrderStateModel.Type
export type OrderEvent =
  "send" | "lose" | "miss" | "hold" | "refuse" | "entrust" | "pay" | "complete" | "end" | "giveUp" | "hear"

/** The only way from one state to the next. What a state doesn't name leaves it as it is. */
const NEXT: Record<OrderState, Partial<Record<OrderEvent, OrderState>>> = {
  prepared: { send: "sent", giveUp: "over" },
  sent: { hold: "reserved", lose: "unanswered", end: "over" },
  unanswered: { complete: "completed", miss: "missing", end: "failed", giveUp: "over" },
  missing: { complete: "completed", end: "over" },
  reserved: {
    ...{ entrust: "entrusted", pay: "paying", complete: "completed", refuse: "refused" },
    ...{ end: "over", giveUp: "over" },
  },
  refused: { refuse: "over", end: "over", giveUp: "over" },
  entrusted: { complete: "completed", refuse: "failed", end: "failed", giveUp: "unanswered" },
  paying: { hold: "reserved", complete: "completed", refuse: "failed", end: "failed", giveUp: "unclear" },
  completed: { hear: "over" },
  failed: { hear: "over" },
  unclear: { hear: "over" },
  over: {},
}

/** What the server's word means for an order. */
export const EVENTS: Record<CartStatus, OrderEvent | undefined> = {
  idle: undefined,
  initiated: "hold",
  awaitingPayment: "hold",
  completed: "complete",
  validationFailed: "refuse",
  canceledByUser: "end",
  canceledByTimeout: "end",
  internalError: "end",
}

export const nextState = (state: OrderState, event: OrderEvent): OrderState => NEXT[state][event] ?? state
