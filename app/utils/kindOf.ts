/** What kind of thing an unfit value is, for reports: the value itself may be personal. */
export const kindOf = (value: unknown): string => {
  if (value === null) return "null"
  return Array.isArray(value) ? "array" : typeof value
}
