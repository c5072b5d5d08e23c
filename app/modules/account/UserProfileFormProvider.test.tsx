/*
 * Mounts the profile form over stores cut down to what it reads, and follows one refused profile
 * out of the map and into the form. Once the form has taken the entry, only the open change stands
 * for it, until the screen is left.
 */
import { openChanges } from "@/models/helpers/openChanges"
import type { Account } from "@/models/ModelsIndex"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { refusedProfiles } from "./refusedProfiles"
import { UserProfileFormProvider, type UserProfileFields } from "./UserProfileFormProvider"

test("a restart of the app waits until the editor that has taken over what was refused closes", async () => {
  const account = {} as Account
  const stores = { accountService: { account }, subjectAreaStore: { subjectAreaKeys: [] } }
  refusedProfiles.set(account, { bio: "New" } as UserProfileFields)
  const { cover, leave } = showTestScreen(() => (
    <RootStoreProvider value={stores as object as RootStore}>
      <UserProfileFormProvider />
    </RootStoreProvider>
  ))
  expect(refusedProfiles.has(account)).toBe(false)
  await cover()
  expect(openChanges.isEmpty()).toBe(false)

  await leave()
  // Settles only when no change is open, so a form that held on to its change would make the test
  // time out.
  await openChanges.whenEmpty()
})
