import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import type { PaymentCardDto } from "./PaymentCardDto"
import { paymentCardMapper } from "./paymentCardMapper"

/** Fetches the cards that the payment provider keeps for the user. */
export const getPaymentCards = async (client: HttpClient) => {
  const response = await client.get<PaymentCardDto[]>("/v3/stripe/cards")
  return readBody("GET v3/stripe/cards", response, (dtos) => ({
    paymentCards: listMapper(paymentCardMapper, dtos),
  }))
}
