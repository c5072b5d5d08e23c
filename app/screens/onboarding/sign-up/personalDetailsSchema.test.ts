/*
 * Checks `personalDetailsSchema` against a table of answers, both for what it cleans up and for
 * what it rejects. Each row overrides some of the shared `details` and names either the resulting
 * address or the error message.
 */
import { GUARDED_SCHOOL_KEYS } from "@/models/ModelsIndex"
import { personalDetailsSchema } from "./personalDetailsSchema"

const details = { firstName: " Tove ", lastName: "Ek", email: "tove@kivo.test" }
/**
 * The country takes index 0, which puts the first guarded key at index 1, where the schema looks
 * for the school.
 */
const guarded = ["sweden", ...GUARDED_SCHOOL_KEYS]
const schoolError = "You have to specify the email address associated with your student account"

test.each([
  ["any address at most schools", { email: " Tove@Kivo.test " }, "tove@kivo.test"],
  ["an address of the school", { email: "Tove@Talmu.example", orgNodeKeys: guarded }, "tove@talmu.example"],
  [
    "a student address of the school",
    { email: "a@student.talmu.example", orgNodeKeys: guarded },
    "a@student.talmu.example",
  ],
  ["another address at the school", { orgNodeKeys: guarded }, schoolError],
  [
    "an address that only ends like the school's",
    { email: "a@nottalmu.example", orgNodeKeys: guarded },
    schoolError,
  ],
  ["no address", { email: "tove" }, "Invalid email"],
  ["a name of blanks", { lastName: "  " }, "Required"],
])("%s", async (_, answers, expected) => {
  // An expected value with an "@" is an address and means success, so the error messages in the
  // table must not contain one.
  const validation = personalDetailsSchema.validate({ ...details, ...answers })
  if (!expected.includes("@")) return expect(validation).rejects.toThrow(expected)
  await expect(validation).resolves.toMatchObject({ firstName: "Tove", lastName: "Ek", email: expected })
})
