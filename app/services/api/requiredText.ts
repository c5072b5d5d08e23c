import { kindOf } from "@/utils/kindOf"

/** A text that a record is of no use without: a mapper that lacks it throws, which costs that record alone. */
export const requiredText = (value: string): string => {
  if (typeof value !== "string") throw new Error(`A text is missing, there is ${kindOf(value)}`)
  return value
}
