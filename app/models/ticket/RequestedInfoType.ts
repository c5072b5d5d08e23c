/** The kinds of questions that an organiser can ask ticket buyers. */
export const RequestedInfoType = {
  CHECKBOX: "CHECKBOX",
  FREE_TEXT: "FREE_TEXT",
  MULTI_CHOICE: "MULTI_CHOICE",
} as const
