import { types } from "mobx-state-tree"

import type { CartStatus } from "./CartStatusModel"

/**
 * | An order is | as long as                      | To settle it, the app           | The next order of the same thing       |
 * | ----------- | ------------------------------- | ------------------------------- | -------------------------------------- |
 * | prepared    | it hasn't been sent             | forgets it                      | goes out                               |
 * | sent        | its request is out              | waits for the answer            | waits if this one is free, or goes out |
 * | unanswered  | the app has no key for it,      | free: looks for what it gives   | waits until it's found or too late     |
 * |             | as no answer came               | paid: lets its time run out     | goes out: nobody can pay for it        |
 * | missing     | it is free, can't be found in   | looks for it once more          | goes out after that, unless its buyer  |
 * |             | time, and its checkout is open  |                                 | leaves meanwhile                       |
 * | reserved    | the server works on it, or      | cancels it; after a restart,    | is this one, or goes out after that.   |
 * |             | waits for the payment           | asks first                      | If the cancellation fails, it doesn't  |
 * | refused     | the checkout says why           | cancels it                      | goes out                               |
 * | entrusted   | the server works on it, it's    | asks; cancels it after half an  | isn't possible                         |
 * |             | free, and the app has restarted | hour                            |                                        |
 * | paying      | money may have moved            | asks; cancels what stays unpaid | isn't possible                         |
 * | charged     | the provider has been paid, and | asks, and never cancels         | isn't possible, except for more        |
 * |             | the server hasn't heard of it   |                                 | tickets once its buyer has been        |
 * |             |                                 |                                 | thanked, in the same run of the app    |
 * | unconfirmed | the server has ended it, and    | waits half a minute for the     | isn't possible                         |
 * |             | the provider may yet say that   | provider's word                 |                                        |
 * |             | it has been paid                |                                 |                                        |
 * | completed   | its buyer hasn't heard that it  | tells them                      | is this one, or is dropped: its buyer  |
 * |             | went through                    |                                 | hears of this one, and orders again    |
 * | failed      | its buyer hasn't heard that it  | tells them                      | goes out. Of one that was free, they   |
 * |             | came to nothing                 |                                 | don't hear any more                    |
 * | unclear     | its buyer hasn't heard that     | tells them whom to ask          | goes out                               |
 * |             | nobody can tell, or that they   |                                 |                                        |
 * |             | have paid for nothing           |                                 |                                        |
 * | over        | nothing is left to do           |                                 | goes out                               |
 *
 * The payment provider may be the last to answer. Whoever turns out to have paid for what had come to nothing hears whom
 * to ask, and whoever hasn't heard yet that they may have paid, and hasn't, hears that.
 *
 * The next order is this one only if it is the very same, in the same run of the app, and this one has gone through or
 * waits for its payment.
 */
export const OrderStateModel = types.enumeration("OrderState", [
  ...["prepared", "sent", "unanswered", "missing", "reserved", "refused", "entrusted", "paying", "charged"],
  ...["unconfirmed", "completed", "failed", "unclear", "over"],
] as const)
type OrderState = typeof OrderStateModel.Type
export type OrderEvent =
  | "send"
  | "lose"
  | "miss"
  | "hold"
  | "refuse"
  | "entrust"
  | "pay"
  | "charge"
  | "doubt"
  | "complete"
  | "end"
  | "giveUp"
  | "hear"

/** The only way from one state to the next. What a state doesn't name leaves it as it is. */
const NEXT: Record<OrderState, Partial<Record<OrderEvent, OrderState>>> = {
  prepared: { send: "sent", giveUp: "over" },
  sent: { hold: "reserved", lose: "unanswered", end: "over" },
  unanswered: { complete: "completed", miss: "missing", end: "failed", giveUp: "over" },
  missing: { complete: "completed", end: "over" },
  reserved: {
    ...{ entrust: "entrusted", pay: "paying", charge: "charged", complete: "completed" },
    ...{ refuse: "refused", end: "over", giveUp: "over" },
  },
  refused: { refuse: "over", end: "over", giveUp: "over" },
  entrusted: { complete: "completed", refuse: "failed", end: "failed", giveUp: "failed" },
  paying: {
    ...{ hold: "reserved", charge: "charged", complete: "completed" },
    ...{ refuse: "failed", end: "failed", doubt: "unconfirmed", giveUp: "unclear" },
  },
  unconfirmed: { charge: "unclear", lose: "unclear", end: "failed", giveUp: "unclear" },
  charged: { complete: "completed", refuse: "unclear", end: "unclear", giveUp: "unclear" },
  completed: { hear: "over" },
  failed: { hear: "over", charge: "unclear" },
  unclear: { hear: "over", end: "failed" },
  over: { charge: "unclear" },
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
