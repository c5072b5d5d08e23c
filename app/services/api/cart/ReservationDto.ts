export type CartTypeDto = "ticket" | "membership"

/** What names a reservation on the server. */
export type ReservationDto = { cartKey: string; type: CartTypeDto }
