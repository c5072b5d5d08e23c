/*
 * Pins how the three kinds of question are told apart and how an earlier answer is carried over.
 */
import { type MembershipQuestionDto, membershipQuestionMapper } from "./membershipQuestionMapper"

const text = { index: 0, isRequired: true, question: "?" }
const checkbox = { ...text, membershipCheckboxQuestionKey: "c" }
const freetext = { ...text, membershipFreetextQuestionKey: "f" }
const option = (index: number) => ({
  membershipMultichoiceOptionKey: `o${index}`,
  index,
  label: `Option ${index}`,
})
/**
 * The options are out of order on purpose, so that the expected o0, o1, o2 proves the sorting.
 */
const multichoice = { ...text, membershipMultichoiceQuestionKey: "m", options: [2, 0, 1].map(option) }

// toMatchObject compares just the fields that a row names. The third row has the keys of two kinds
// and shows that the checkbox is tried first; the last shows that an option that no longer exists
// leaves nothing selected.
test.each<[MembershipQuestionDto, object]>([
  [checkbox, { key: "c", type: "checkbox", isChecked: false }],
  [{ ...checkbox, previousAnswer: true }, { isChecked: true }],
  [{ ...checkbox, membershipFreetextQuestionKey: "f" }, { type: "checkbox" }],
  [
    { ...freetext, previousAnswer: null },
    { key: "f", type: "freetext", answer: undefined },
  ],
  [{ ...freetext, previousAnswer: "Alto" }, { answer: "Alto" }],
  [multichoice, { type: "multichoice", options: [{ key: "o0" }, { key: "o1" }, { key: "o2" }] }],
  [{ ...multichoice, previousAnswer: "o1" }, { selectedOption: { key: "o1", label: "Option 1" } }],
  [{ ...multichoice, previousAnswer: "gone" }, { selectedOption: undefined }],
])("the question %j", (dto, question) => expect(membershipQuestionMapper(dto)).toMatchObject(question))

// The bare base fields have none of the three keys, and the cast gets them past the type check.
test("a question of an unknown kind is refused", () =>
  expect(() => membershipQuestionMapper(text as never)).toThrow("no known kind"))
