import type { Account } from "@/models/ModelsIndex"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { refusedProfiles } from "./refusedProfiles"
import { UserProfileFormProvider, type UserProfileFields } from "./UserProfileFormProvider"

test.each([
  ["makes up for a restart that was put off", false, 1],
  ["leaves what was refused meanwhile to the next one", true, 0],
])("an editor that closes %s", async (_, isRefusedMeanwhile, restarts) => {
  const restartIfDue = jest.fn()
  const account = { studentAppWorkspace: { restartIfDue } } as object as Account
  const refused = { bio: "New" } as UserProfileFields
  const stores = { accountService: { account }, subjectAreaStore: { subjectAreaKeys: [] } }
  refusedProfiles.set(account, refused)
  const { leave } = showTestScreen(() => (
    <RootStoreProvider value={stores as object as RootStore}>
      <UserProfileFormProvider />
    </RootStoreProvider>
  ))
  expect(refusedProfiles.has(account)).toBe(false)

  if (isRefusedMeanwhile) refusedProfiles.set(account, refused)
  await leave()
  expect(restartIfDue).toHaveBeenCalledTimes(restarts)
})
