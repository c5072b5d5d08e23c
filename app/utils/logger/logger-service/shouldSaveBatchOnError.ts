const kindsWorthAnotherTry = ["server", "timeout", "rejected"]

/** Whether the records of a failed request are kept for the next one. */
export const shouldSaveBatchOnError = ({ kind }: { kind: string }) => kindsWorthAnotherTry.includes(kind)
