/*
 * Checks the form's schema from two sides: which answers it refuses and with what message, and
 * what a valid form looks like after validation.
 */
import { membershipApplicationSchema } from "./membershipApplicationSchema"

const option = { key: "alto", index: 1, label: "Alto" }

// Each type appears as required and as optional. The answer of two blanks counts as missing
// because it is trimmed before the check, and an option may be null or absent with the same
// outcome.
test.each([
  [{ type: "freetext", isRequired: true, answer: "  " }, "Required"],
  [{ type: "freetext", isRequired: false, answer: "" }, undefined],
  [{ type: "checkbox", isRequired: true, isChecked: false }, "Required"],
  [{ type: "checkbox", isRequired: false, isChecked: false }, undefined],
  [{ type: "multichoice", isRequired: true, selectedOption: null }, "Required"],
  [{ type: "multichoice", isRequired: true }, "Required"],
  [{ type: "multichoice", isRequired: false, selectedOption: null }, undefined],
])("the answer %p: %p", async (answer, message) => {
  // The first question has no isRequired and passes, so a refusal can come from the second alone.
  const check = membershipApplicationSchema.validate({ first: { type: "checkbox" }, second: answer })
  // Turns both outcomes into a value, undefined for a pass, so one expectation serves all rows.
  const refusal = await check.then(
    () => undefined,
    (error: Error) => error.message,
  )
  expect(refusal).toBe(message)
})

// Fields that the schema does not declare, such as options and index, must survive validation,
// while " A robot " comes back trimmed.
test("a valid form hands on all that the cart needs", async () => {
  const voice = { key: "voice", index: 0, question: "Voice?", isRequired: true, type: "multichoice" }
  const questions = {
    voice: { ...voice, options: [option], selectedOption: option },
    idea: { type: "freetext", isRequired: true, answer: " A robot " },
  }
  expect(await membershipApplicationSchema.validate(questions)).toEqual({
    ...questions,
    idea: { ...questions.idea, answer: "A robot" },
  })
})
