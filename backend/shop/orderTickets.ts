/*
 * Turns a request for tickets to one activity into an order with its sum and currency.
 * `checkSales` comes first and judges each ticket type by the number asked for; `reserve` then
 * checks the buyer and sets the price ticket by ticket. A refusal throws, so the order holds all
 * the requested tickets or doesn't come about.
 */
import type { State } from "../createState"
import type { TicketType } from "../data/ticketTypes"
import { activityByKey, currencyOf } from "../records/activityRecord"
import { handledError, notFound } from "../server/ApiError"
import type { SentAnswer } from "./answers"
import { priceOfAnswer, readAnswers } from "./answers"
import { isMember, missingMemberships } from "./members"
import type { SentDiscount } from "./prices"
import { InvalidOrder, priceOfTicket } from "./prices"
import type { ReservedTicket } from "./Purchase"
import { isForSemester, semesterOf } from "./semester"
import { availableCount, countOf } from "./stock"

type RequestedTicket = {
  ticketTypeKey: string
  discount: SentDiscount | null
  requestedInfoAnswers: SentAnswer[]
}

/** What the app has words for: it names the ticket type that can't be had. */
const checkSale = (state: State, userKey: string, ticketType: TicketType, count: number) => {
  const { ticketTypeKey, name, startDate, endDate, maxTicketCountPerUser } = ticketType
  // Only builds the error. The checks below throw it, and the first that fails decides the code.
  const refuse = (code: number, message: string) =>
    handledError(code, `${name}: ${message}`, { ticketTypeKey })

  if (Date.now() < startDate) throw refuse(102, "the sale has not begun")
  if (Date.now() > endDate) throw refuse(103, "the sale has ended")
  // What `countOf` gives for the buyer is added to this request: with a limit of 4, 3 and 1 pass,
  // while 3 and 2 make 5 and are refused.
  if (countOf(state, userKey, ticketTypeKey) + count > maxTicketCountPerUser)
    throw refuse(101, "too many tickets for one buyer")
  if (availableCount(state, ticketType) < count) throw refuse(100, "not enough tickets left")
}

const checkSales = (state: State, userKey: string, activityKey: string, requested: RequestedTicket[]) => {
  // Each ticket type is checked once with its whole count. Three requests for a type with two
  // tickets left would pass one by one, but must fail together.
  for (const key of new Set(requested.map(({ ticketTypeKey }) => ticketTypeKey))) {
    // The activity has to match too, so a ticket type of another activity counts as not found.
    const ticketType = state.ticketTypes.find(
      (candidate) => candidate.ticketTypeKey === key && candidate.activityKey === activityKey,
    )
    if (!ticketType) throw notFound("Ticket type")
    checkSale(
      state,
      userKey,
      ticketType,
      requested.filter(({ ticketTypeKey }) => ticketTypeKey === key).length,
    )
  }
}

const reserve = (
  state: State,
  userKey: string,
  { ticketTypeKey, discount, requestedInfoAnswers }: RequestedTicket,
): ReservedTicket => {
  // The `!` relies on `checkSales` having found every requested key, so it has to run before this.
  const ticketType = state.ticketTypes.find((candidate) => candidate.ticketTypeKey === ticketTypeKey)!
  if (missingMemberships(state, userKey, ticketType.required).length > 0)
    throw new InvalidOrder("The buyer lacks a required membership")
  if (!isForSemester(ticketType, semesterOf(state, userKey)))
    throw new InvalidOrder("Not for the buyer's semester")

  // Narrowed to the activity here; whether a code covers this ticket type is for `priceOfTicket`
  // to check.
  const codes = state.discountCodes.filter(({ activityKey }) => activityKey === ticketType.activityKey)
  return {
    ...priceOfTicket(ticketType, discount, (key) => isMember(state, userKey, key), codes),
    ticketTypeKey,
    answers: readAnswers(ticketType.questions, requestedInfoAnswers),
  }
}

export type TicketPayload = { activityKey: string; requestedTickets: RequestedTicket[] }

export const orderTickets = (
  state: State,
  userKey: string,
  { activityKey, requestedTickets }: TicketPayload,
) => {
  const activity = activityByKey(state, activityKey)
  if (!activity) throw notFound("Activity")
  checkSales(state, userKey, activityKey, requestedTickets)

  const tickets = requestedTickets.map((ticket) => reserve(state, userKey, ticket))
  // A ticket's `price` leaves out what its answers cost, so both are added: two tickets at 100,
  // one of them with an option for 20, make 220.
  const sum = tickets
    .flatMap(({ price, answers }) => [price, ...answers.map(priceOfAnswer)])
    .reduce((total, price) => total + price, 0)
  return {
    order: { type: "ticket" as const, activityKey, tickets },
    sum,
    currency: currencyOf(state, activity),
  }
}
