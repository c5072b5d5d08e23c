/** Marks a case that the types rule out. One that comes from outside all the same throws, or not when `soft`. */
export function assertUnreachable(value: never, soft: true): void
export function assertUnreachable(value: never, soft?: false): never
export function assertUnreachable(value: never, soft = false) {
  if (!soft) throw new Error(`Didn't expect ${JSON.stringify(value)}`)
}
