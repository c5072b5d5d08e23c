import { anyText, flag, list, object, oneOf, text } from "../server/schemas"

/** As students send them. */
export const membershipAnswers = list({
  oneOf: [
    object({ type: oneOf("checkbox"), membershipCheckboxQuestionKey: text, isChecked: flag }),
    object({ type: oneOf("freetext"), membershipFreetextQuestionKey: text, answer: anyText }),
    object({
      type: oneOf("multichoice"),
      membershipMultichoiceQuestionKey: text,
      membershipMultichoiceOptionKey: text,
    }),
  ],
})
