/*
 * Builds the validation of the form at the moment it runs, since the questions' keys differ from
 * one membership to the next. Each key gets the same question schema, whose conditions pick the
 * rule that fits.
 */
import { boolean, lazy, object, string } from "yup"
import { MEMBERSHIP_QUESTION_TYPES } from "@/services/api/membership/membershipQuestionTypes"
import { required } from "@/utils/forms/required"
import { whenTypeCondition } from "@/utils/forms/whenTypeCondition"

/**
 * The undefined default matters: yup would otherwise fill a missing option with an object made
 * from its fields, and the required key would then fail for questions without options.
 */
const questionSchema = object({
  isRequired: boolean(),
  type: string().oneOf(MEMBERSHIP_QUESTION_TYPES),
  isChecked: boolean().when("isRequired", {
    is: true,
    // Does not look at the type, but a question without isChecked still passes, as oneOf lets
    // undefined through.
    then: (isChecked) => isChecked.oneOf([true], required),
  }),
  answer: string().trim().when(["type", "isRequired"], whenTypeCondition("freetext")),
  selectedOption: object({ key: string().required(required) })
    .nullable()
    .default(undefined)
    .when(["type", "isRequired"], whenTypeCondition("multichoice")),
})

/** Checks the answers to a membership's questions, by the questions' keys. */
export const membershipApplicationSchema = lazy((questions: object) =>
  object(Object.fromEntries(Object.keys(questions).map((key) => [key, questionSchema]))),
)
