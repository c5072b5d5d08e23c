/*
 * Describes the two kinds of purchase and reserves either with the same request. The type field
 * tells them apart and decides the shape of the payload. The key that comes back names the
 * reservation in later calls such as getCartStatus and cancelPurchase.
 */
import type { HttpClient, RequestConfig } from "../HttpClient"
import type { MembershipAnswerDto } from "../membership/MembershipAnswerDto"
import { readBody } from "../readBody"
import type { RequestedInfoAnswerDto } from "../ticket/RequestedInfoDto"
import type { CurrencyDto } from "../value/CurrencyDto"
import type { DiscountDto } from "./DiscountDto"

/** In whole minor units. Without a sum there is no currency. */
export type SumDto = { calculatedSum: number; currency: CurrencyDto | null }

/**
 * Answers and discount belong to the single entry, so two tickets of one type can differ in both.
 */
export type RequestedTicketDto = {
  requestedInfoAnswers: RequestedInfoAnswerDto[]
  discount: DiscountDto | null
  ticketTypeKey: string
}

export type TicketPurchaseDto = {
  type: "ticket"
  payload: SumDto & { activityKey: string; requestedTickets: RequestedTicketDto[] }
}

export type MembershipPurchaseDto = {
  type: "membership"
  payload: SumDto & {
    membershipTypeKey: string
    membershipApplicationKey: string | null
    /**
     * A period takes no discount of its own: the type allows nothing but null.
     */
    requestedPeriods: { membershipPeriodKey: string; discount: null }[]
    answers: MembershipAnswerDto[]
  }
}

export type InitPurchaseDto = TicketPurchaseDto | MembershipPurchaseDto

/** Reserves what is in a cart. The server says under which key. */
export const initPurchase =
  (purchase: InitPurchaseDto) => async (client: HttpClient, config?: RequestConfig) => {
    const response = await client.post<{ cartKey?: string }>("/v3/purchase/init", purchase, config)
    return readBody("POST v3/purchase/init", response, ({ cartKey }) => {
      // An answer without a key is no success, since the reservation couldn't be asked about or
      // cancelled. An empty key is refused too.
      if (!cartKey) throw new Error("cartKey is undefined")
      return { cartKey }
    })
  }
