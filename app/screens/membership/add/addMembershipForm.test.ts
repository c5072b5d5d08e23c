/*
 * Tests the schema by itself, without a form: which numbers pass and come out trimmed, which are
 * refused, and that "kivo" needs no fields.
 */
import { addMembershipSchema, getDefaultValues } from "./addMembershipForm"

const validate = (personalNumber: string) =>
  addMembershipSchema.validate({ source: "memlist", fields: { personalNumber } }, { abortEarly: false })

test.each(["  9201011234 ", "920101-1234", "19200101+1234"])(
  "sends %j without the space around it",
  async (number) => {
    expect(await validate(number)).toEqual({ source: "memlist", fields: { personalNumber: number.trim() } })
  },
)

test.each(["", "92010112", "19920101-12345", "920101 1234", "920101/1234"])("refuses %j", async (number) => {
  // The catch turns yup's rejection into a value whose inner errors can be read. A number that
  // passed would have no inner, and the test would fail.
  const { inner } = await validate(number).catch((error) => error)
  expect(inner[0].message).toBe("Must be a valid Swedish personal identity number")
})

test("a membership of our own has nothing to fill in", async () => {
  expect(await addMembershipSchema.isValid(getDefaultValues("kivo"))).toBe(true)
})
