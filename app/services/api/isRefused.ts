const REFUSALS = ["api-error", "bad-request", "forbidden", "not-found", "rejected"]

/** The server has read the request and won't do it: sending the same again is of no use. */
export const isRefused = ({ kind }: { kind: string }) => REFUSALS.includes(kind)
