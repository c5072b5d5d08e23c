import type { Schema } from "yup"
import { required } from "./required"

/** Demands an answer to a required question of this type. Goes by the fields "type" and "isRequired". */
export const whenTypeCondition = (questionType: string) => ({
  is: (type: unknown, isRequired: unknown) => type === questionType && isRequired === true,
  then: (answer: Pick<Schema, "required">) => answer.required(required),
})
