import { array, boolean, lazy, mixed, object, type Schema, string } from "yup"

import { RequestedInfoType } from "@/models/ModelsIndex"
import { whenTypeCondition } from "@/utils/forms/whenTypeCondition"

const answerSchema = object({
  isRequired: boolean(),
  type: string().oneOf(Object.values(RequestedInfoType)),
  isChecked: boolean(),
  answer: string().trim().when(["type", "isRequired"], whenTypeCondition(RequestedInfoType.FREE_TEXT)),
  // The option belongs to a store, so it must be handed on as it is.
  selectedOption: mixed<{ id: string }>()
    .nullable()
    .when(["type", "isRequired"], whenTypeCondition(RequestedInfoType.MULTI_CHOICE)),
})

/** Answers lie under a path of keys that only the form's values tell. Numbers among the keys make lists. */
const schemaAtDepth = (depth: number): Schema =>
  depth === 0
    ? answerSchema
    : (lazy((values: object | undefined) =>
        Array.isArray(values)
          ? array().of(schemaAtDepth(depth - 1))
          : object(
              Object.fromEntries(Object.keys(values ?? {}).map((key) => [key, schemaAtDepth(depth - 1)])),
            ),
      ) as unknown as Schema)

/** Checks the answers to an organiser's questions: by ticket type, question and ticket. */
export const requestedInfoSchema = schemaAtDepth(3)
