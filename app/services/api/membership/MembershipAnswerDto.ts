/** The answer to one question of a membership type, as the server takes it. */
export type MembershipAnswerDto =
  | { type: "checkbox"; membershipCheckboxQuestionKey: string; isChecked: boolean }
  | { type: "freetext"; membershipFreetextQuestionKey: string; answer: string }
  | {
      type: "multichoice"
      membershipMultichoiceQuestionKey: string
      membershipMultichoiceOptionKey: string
    }
