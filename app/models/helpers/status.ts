export type OperationStatus = "idle" | "pending" | "done" | "error"

/** How a finished operation ended. */
export type RequestOutcome = "done" | "error"

/** How a page's load ended; nothing when none was due: another load was on its way, or the last page was there. */
export type PageOutcome = RequestOutcome | undefined

export type OperationState<Name extends string, OperationError = unknown> = Record<
  `${Name}Status`,
  OperationStatus
> &
  Record<`${Name}Error`, OperationError | undefined>

/**
 * The progress of one asynchronous operation, as volatile state: `.volatile(status("signIn"))` declares
 * `signInStatus` and `signInError`.
 */
export const status =
  <Name extends string, OperationError = unknown>(name: Name, initial: OperationStatus = "idle") =>
  () =>
    ({ [`${name}Status`]: initial, [`${name}Error`]: undefined }) as OperationState<Name, OperationError>
