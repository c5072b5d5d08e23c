import { kindOf } from "./kindOf"

/** A record is named by its type alone: it may tell of people. */
const describe = (value: unknown) =>
  value !== null && typeof value === "object"
    ? `an ${kindOf(value)} of type ${JSON.stringify((value as { type?: unknown }).type)}`
    : JSON.stringify(value)

/** Marks a case that the types rule out. One that comes from outside all the same throws, or not when `soft`. */
export function assertUnreachable(value: never, soft: true): void
export function assertUnreachable(value: never, soft?: false): never
export function assertUnreachable(value: never, soft = false) {
  if (!soft) throw new Error(`Didn't expect ${describe(value)}`)
}
