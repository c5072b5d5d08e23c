/*
 * Asks the server to cancel a reservation, named by its cart key and type.
 */
import type { HttpClient } from "../HttpClient"
import { readOutcome } from "../readOutcome"
import type { ReservationDto } from "./ReservationDto"

export const cancelPurchase = (reservation: ReservationDto) => async (client: HttpClient) =>
  readOutcome(await client.put("/v3/purchase/cancel", reservation))
