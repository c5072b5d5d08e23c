/*
 * Runs the schema on values nested as the form nests them. The table pairs an answer with the
 * message that its check should give, undefined meaning that it passes; the second test looks at
 * the values handed back.
 */
import { requestedInfoSchema } from "./requestedInfoSchema"

const option = { id: "vegan" }

test.each([
  [{ type: "FREE_TEXT", isRequired: true, answer: "  " }, "Required"],
  [{ type: "FREE_TEXT", isRequired: true }, "Required"],
  [{ type: "FREE_TEXT", isRequired: false, answer: " " }, undefined],
  [{ type: "MULTI_CHOICE", isRequired: true }, "Required"],
  [{ type: "MULTI_CHOICE", isRequired: true, selectedOption: null }, "Required"],
  [{ type: "MULTI_CHOICE", isRequired: true, selectedOption: option }, undefined],
  [{ type: "MULTI_CHOICE", isRequired: false, selectedOption: null }, undefined],
  [{ type: "CHECKBOX", isRequired: false, isChecked: false }, undefined],
])("the answer %p: %p", async (answer, message) => {
  // The case goes second in its list, after a plain checkbox that passes, so a message can only
  // come from the case itself.
  const check = requestedInfoSchema.validate({ standard: { q1: [{ type: "CHECKBOX" }, answer] } })
  await expect(
    check.then(
      () => undefined,
      ({ message }) => message,
    ),
  ).resolves.toBe(message)
})

test("the form hands on the trimmed answer and the option itself", async () => {
  // Here q1 is an object with the key 0, not a list.
  const { standard } = await requestedInfoSchema.validate({
    standard: { q1: { 0: { type: "FREE_TEXT", answer: " Ada " } }, q2: [{ selectedOption: option }] },
  })
  expect(standard.q1[0].answer).toBe("Ada")
  expect(standard.q2[0].selectedOption).toBe(option)
})
