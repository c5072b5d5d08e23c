/**
 * Checks the list alone, not its records: `setSelf` does that. Null and undefined give false.
 */
export const isLoggerServiceSnapshot = (value: unknown): value is { batch: unknown[] } =>
  Array.isArray((value as { batch?: unknown } | null | undefined)?.batch)
