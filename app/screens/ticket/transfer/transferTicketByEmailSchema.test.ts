/*
 * Checks both sides of the schema: the tidied values it hands on, and the messages it refuses bad
 * input with. The cases change a field or two of one valid recipient.
 */
import { ValidationError } from "yup"
import { transferTicketByEmailSchema } from "./transferTicketByEmailSchema"

/**
 * Valid as it stands: the two addresses match once the spaces around the first are gone.
 */
const recipient = {
  firstName: " Alva",
  lastName: "Berg ",
  email: " alva@kivo.test ",
  emailConfirmation: "alva@kivo.test",
  foodPreferences: " vegan ",
}

const getErrors = async (changes: object) => {
  // Without `abortEarly: false`, yup would stop at the first failure and a case couldn't list two
  // fields.
  const error = await transferTicketByEmailSchema
    .validate({ ...recipient, ...changes }, { abortEarly: false })
    .catch((reason: ValidationError) => reason)
  return error instanceof ValidationError ? error.inner.map(({ path, message }) => `${path}: ${message}`) : []
}

test("texts are sent without the spaces around them, and no preferences as none", async () => {
  expect(await transferTicketByEmailSchema.validate(recipient)).toEqual({
    firstName: "Alva",
    lastName: "Berg",
    email: "alva@kivo.test",
    emailConfirmation: "alva@kivo.test",
    foodPreferences: "vegan",
  })
  const { foodPreferences } = await transferTicketByEmailSchema.validate({
    ...recipient,
    foodPreferences: "  ",
  })
  expect(foodPreferences).toBeNull()
})

// An empty confirmation beside a filled email is a mismatch; two empty ones match, so both are
// reported as required instead. Expected errors stand in sorted order, as the test sorts what it
// gets.
test.each([
  [{ emailConfirmation: "Alva@kivo.test" }, ["emailConfirmation: Emails must match"]],
  [{ emailConfirmation: "" }, ["emailConfirmation: Emails must match"]],
  [{ email: "", emailConfirmation: "" }, ["email: Required", "emailConfirmation: Required"]],
  [{ email: "alva", emailConfirmation: "alva" }, ["email: Invalid email"]],
  [{ firstName: " " }, ["firstName: Required"]],
])("%p is refused", async (changes, errors) => {
  expect((await getErrors(changes)).sort()).toEqual(errors)
})
