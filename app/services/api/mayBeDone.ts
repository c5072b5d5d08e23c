const LOST_ANSWERS = ["cannot-connect", "timeout", "unknown", "server", "bad-data"]

/** After such a failure, the server may have done what it was asked for. */
export const mayBeDone = ({ kind, isRefusal }: { kind: string; isRefusal?: true }) =>
  LOST_ANSWERS.includes(kind) && !isRefusal
