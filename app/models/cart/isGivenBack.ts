const FAILED_STATUSES = ["canceledByUser", "canceledByTimeout", "internalError", "validationFailed"]

/** What the server says of a reservation tells that it holds nothing back any more. */
export const isGivenBack = (reply: { kind: string; cartStatus?: string }): boolean =>
  reply.kind === "not-found" || FAILED_STATUSES.includes(reply.cartStatus ?? "")
