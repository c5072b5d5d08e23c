import type { OperationState } from "./status"

/** Forgets how an operation has ended. One whose request is still out stays "pending", so that it isn't sent twice. */
export const resetStatus = <Name extends string>(self: OperationState<Name>, name: Name) => {
  const operation = self as Record<string, unknown>
  if (operation[`${name}Status`] === "pending") return
  operation[`${name}Status`] = "idle"
  operation[`${name}Error`] = undefined
}
