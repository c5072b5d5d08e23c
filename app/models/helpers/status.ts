export type OperationStatus = "idle" | "pending" | "done" | "error"

/** How a finished operation ended. */
export type RequestOutcome = "done" | "error"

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
