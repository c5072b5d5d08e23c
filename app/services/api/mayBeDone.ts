const LOST_ANSWERS = ["cannot-connect", "timeout", "unknown", "server", "bad-data"]

/** After such a failure, the server may have done what it was asked for. */
export const mayBeDone = ({ kind }: { kind: string }) => LOST_ANSWERS.includes(kind)
