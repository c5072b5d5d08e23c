/*
 * Turns a value into text for the console, masking secrets on the way.
 */
import { maskSecrets } from "@/utils/secrets"

/** The console text of a value. */
export const formatLog = (value: unknown): string => {
  if (typeof value === "string") return value
  try {
    // `JSON.stringify` gives undefined for undefined or a function; `String` then supplies the
    // text.
    return JSON.stringify(maskSecrets(value), null, typeof value === "object" ? 2 : 0) ?? String(value)
  } catch {
    // Reached for a cycle, for example, which gives "[object Object]".
    return String(value)
  }
}
