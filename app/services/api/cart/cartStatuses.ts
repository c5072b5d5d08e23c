/** How far the server has come with a reservation. */
export const CART_STATUSES = [
  "awaitingPayment",
  "canceledByUser",
  "canceledByTimeout",
  "completed",
  "initiated",
  "internalError",
  "validationFailed",
] as const
