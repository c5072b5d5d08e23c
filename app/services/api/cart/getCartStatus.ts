/*
 * Asks for the state of a reservation and maps it along with any error and payment secrets. The
 * request can succeed while the purchase has failed: that failure is in the result's error field,
 * not in its kind.
 */
import { responseErrorMapper } from "../apiErrors"
import type { HttpClient, RequestConfig } from "../HttpClient"
import { readBody } from "../readBody"
import type { HandledResponseError } from "../ResponseError"
import { cartStatusMapper } from "./cartStatusMapper"
import { type PaymentIntentParamsDto, paymentIntentParamsMapper } from "./paymentIntentParamsMapper"
import type { ReservationDto } from "./ReservationDto"

type CartStatusDto = {
  status: string
  error?: HandledResponseError | null
  paymentIntentParams?: PaymentIntentParamsDto | null
}

/** Asks how far the server has come with a reservation. */
export const getCartStatus =
  (reservation: ReservationDto) => async (client: HttpClient, config?: RequestConfig) => {
    // This only asks, but it is a POST because the reservation travels in the body.
    const response = await client.post<CartStatusDto>("/v3/purchase/status", reservation, config)
    // cartStatusMapper throws on an unknown word. It runs inside the callback, so readBody is what
    // meets the error.
    return readBody("POST v3/purchase/status", response, ({ status, error, paymentIntentParams }) => ({
      cartStatus: cartStatusMapper(status),
      error: error ? responseErrorMapper(error) : undefined,
      paymentIntentParams: paymentIntentParamsMapper(paymentIntentParams),
    }))
  }
