/*
 * Takes payments on a page by asking the local backend instead of the provider's library.
 * `prepare` fetches the saved cards and preselects the first, `choose` puts a question into
 * `cardQuestion` and waits for its answer, and `confirm` sends the chosen card with the outcome it
 * is to have. The three share the module's variables, so `confirm` fails unless a card was
 * preselected or chosen before.
 */
import { runInAction } from "mobx"

import { LOCAL_BACKEND_URL } from "@/config/testServers"
import { translations } from "@/i18n/translations"
import { withTimeLimit } from "@/utils/withTimeLimit"

import { type CardChoice, cardQuestion } from "./cardQuestion"
import type { PaymentError, PaymentOption, PaymentSheet } from "./contract"
import { drawCard } from "./drawCard"
import { getCancellation } from "./getCancellation"
import { getMissingAnswer } from "./getMissingAnswer"
import { getCardLabel, type TestCard } from "./TestCard"

const TIME_LIMIT = 20_000

/**
 * Each half rules out the other's field, so once `error` has been checked, TypeScript knows that
 * `body` is there.
 */
type Answer<Body> = { error: PaymentError; body?: undefined } | { error?: undefined; body: Body }

const send = async (path: string, body: object) => {
  const response = await fetch(`${LOCAL_BACKEND_URL}/payment-provider/${path}`, {
    method: "POST",
    headers: { "content-type": "application/json", "accept-language": translations.locale },
    body: JSON.stringify(body),
  })
  // A refusal says why.
  if (!response.ok && response.status !== 402) throw new Error(`Status ${response.status}`)
  // A 402 gets here as well as a success; `ask` tells them apart by the `error` in the body.
  return response.json()
}

/** Never fails. Without an answer in time, nobody knows what became of the request. */
const ask = async <Body>(request: Promise<Body & { error?: PaymentError }>): Promise<Answer<Body>> => {
  // Lost connections, other statuses and unreadable bodies end up in `catch` too, and are all told
  // as unknown.
  try {
    const body = await withTimeLimit(request, TIME_LIMIT)
    return body.error ? { error: body.error } : { body }
  } catch {
    return { error: getMissingAnswer() }
  }
}

let prepared: string | undefined
let savedCards: TestCard[] = []
let chosen: CardChoice | undefined

const getOption = (): PaymentOption | undefined =>
  chosen && { image: drawCard(chosen.card.brand), label: getCardLabel(chosen.card) }

/** Works like the provider's own sheet, with cards that each have a known outcome. */
export const testSheet: PaymentSheet = {
  isPreparedFor: ({ clientSecret }) => prepared === clientSecret,

  prepare: async (payment) => {
    // Cleared before the request, so a failed preparation leaves neither an old card nor a payment
    // that counts as prepared.
    prepared = undefined
    savedCards = []
    chosen = undefined
    const { error, body } = await ask<{ cards: Omit<TestCard, "outcome">[] }>(send("sheet", payment))
    if (error) return { error }

    // The backend's cards come without an outcome; saved ones are given success. With an empty
    // list nothing is chosen and the option is undefined.
    savedCards = body.cards.map((card) => ({ ...card, outcome: "succeed" }))
    chosen = savedCards[0] && { card: savedCards[0], save: false }
    prepared = payment.clientSecret
    return { option: getOption() }
  },

  choose: () =>
    new Promise((resolve) => {
      // Called without a choice, it keeps the current one. `close` relies on this to end the open
      // question, whose promise would otherwise stay pending.
      const answer = (choice = chosen) => {
        chosen = choice
        runInAction(() => cardQuestion.set(undefined))
        resolve({ option: getOption() })
      }
      runInAction(() => cardQuestion.set({ savedCards, chosen, answer }))
    }),

  close: () => cardQuestion.get()?.answer(),

  confirm: async ({ clientSecret }, onLateCharge) => {
    if (!chosen) return { error: { code: "Failed", message: "No card has been chosen" } }
    const { cardKey, brand, last4, outcome } = chosen.card
    if (outcome === "cancel") return { error: getCancellation() }
    // A saved card is sent by its key alone, a new one by its details and whether to keep it.
    const card = cardKey ? { cardKey } : { brand, last4, save: chosen.save }
    // A hanging card sends nothing: its promise never settles, so `ask` gives up at the time
    // limit.
    const request: Promise<{ error?: PaymentError }> =
      outcome === "hang" ? new Promise(() => {}) : send("confirm", { clientSecret, outcome, card })
    const { error } = await ask(request)
    // The request may still end after the limit. Only an answer without an error reports a charge;
    // a failed request is dropped.
    if (error?.isUnknown) request.then((late) => late.error ?? onLateCharge()).catch(() => {})
    return { error }
  },

  forgetBuyer: async () => {
    savedCards = []
    chosen = undefined
  },
}
