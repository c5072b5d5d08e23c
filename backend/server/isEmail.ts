/**
 * Ignores outer spaces when checking, but doesn't remove them from the value.
 */
export const isEmail = (value: unknown): value is string =>
  typeof value === "string" && /^[^\s@]+@[^\s@]+\.[^\s@]{2,}$/.test(value.trim())
