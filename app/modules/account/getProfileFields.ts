/*
 * Adds a flag for each subject area to the account's own form values.
 */
import type { Account } from "@/models/ModelsIndex"
import type { UserProfileFields } from "./UserProfileFormProvider"

/** What an account gives a profile form to start with. */
export const getProfileFields = (account: Account, subjectAreaKeys: readonly string[]): UserProfileFields => {
  const chosenKeys = account.studentAppWorkspace?.subjectAreaKeys ?? []
  // Later entries win: of law and music with law chosen, law becomes true and music false.
  return {
    ...account.defaultFormValues,
    subjectAreas: Object.fromEntries([
      ...subjectAreaKeys.map((key) => [key, false]),
      ...chosenKeys.map((key) => [key, true]),
    ]),
  }
}
