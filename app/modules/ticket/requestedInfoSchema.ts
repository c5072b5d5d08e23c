import { array, boolean, lazy, mixed, object, type Schema, string } from "yup"

import { RequestedInfoType } from "@/models/ModelsIndex"
import { required } from "@/utils/forms/required"

const isRequiredOf = (kind: string) => ({
  is: (type: unknown, isRequired: unknown) => type === kind && isRequired === true,
})

const answerSchema = object({
  isRequired: boolean(),
  type: string().oneOf(Object.values(RequestedInfoType)),
  isChecked: boolean(),
  answer: string()
    .trim()
    .when(["type", "isRequired"], {
      ...isRequiredOf(RequestedInfoType.FREE_TEXT),
      then: (answer) => answer.required(required),
    }),
  // The option belongs to a store, so it must be handed on as it is.
  selectedOption: mixed<{ id: string }>()
    .nullable()
    .when(["type", "isRequired"], {
      ...isRequiredOf(RequestedInfoType.MULTI_CHOICE),
      then: (option) => option.test("chosen", required, (chosen) => Boolean(chosen?.id)),
    }),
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
