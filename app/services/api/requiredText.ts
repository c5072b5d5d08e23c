import { kindOf } from "@/utils/kindOf"

/** A text that a record is of no use without: a mapper that lacks it throws, which costs that record alone. */
export const requiredText = (value: string, field: string): string => {
  if (typeof value !== "string") throw new Error(`${field} is ${kindOf(value)}, not a text`)
  return value
}
