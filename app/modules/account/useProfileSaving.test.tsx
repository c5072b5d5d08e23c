import { act, render } from "@testing-library/react-native"
import { useFormContext } from "react-hook-form"

import type { Account } from "@/models/ModelsIndex"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { refusedProfiles } from "./refusedProfiles"
import { type UserProfileFields, UserProfileFormProvider } from "./UserProfileFormProvider"
import { useProfileSaving } from "./useProfileSaving"
import type { UserProfile } from "./useUserProfileSchema"

jest.mock("@/utils/navigation/useNavigationEvents", () => ({ useNavigationEvents: jest.fn() }))
const mockTellFailure = jest.fn()
jest.mock("@/components/dialog/useDialog", () => ({ useDialog: () => mockTellFailure }))

/** A student whose study year stands for the second of its semesters, and whose study level the app doesn't know. */
const openForm = () => {
  const held = { firstName: "Ada", lastName: "Lind", bio: null as string | null, foodPreferences: null }
  const studies = { semester: 2, studyLevel: "associate_degree", orgNodeKeys: ["country", "school"] }
  const account = {
    defaultFormValues: { ...held, ...studies },
    studentAppWorkspace: { segmentationType: "year", subjectAreaKeys: ["law"] },
  }
  const stores = { accountService: { account }, subjectAreaStore: { subjectAreaKeys: ["law", "music"] } }

  let save = (_entered: Partial<UserProfileFields>, _areSaved: Promise<boolean>[]) => Promise.resolve()
  const sent: Partial<UserProfile>[] = []
  const Form = () => {
    const saveProfile = useProfileSaving()
    const { handleSubmit, setValue } = useFormContext<UserProfileFields, unknown, UserProfile>()
    save = async (entered, areSaved) => {
      for (const [name, value] of Object.entries(entered)) setValue(name as keyof UserProfileFields, value)
      await handleSubmit((profile) =>
        saveProfile(profile, (changes) => {
          sent.push(changes)
          return areSaved
        }),
      )()
    }
    return null
  }
  render(
    <RootStoreProvider value={stores as object as RootStore}>
      <UserProfileFormProvider>
        <Form />
      </UserProfileFormProvider>
    </RootStoreProvider>,
  )
  return {
    account,
    sent,
    save: (...given: Parameters<typeof save>) => act(() => save(...given)),
    getRefused: () => refusedProfiles.get(account as object as Account),
  }
}

beforeEach(() => mockTellFailure.mockClear())

test.each<[string, Partial<UserProfileFields>, Partial<UserProfile>]>([
  ["nothing", { lastName: "Lind " }, {}],
  ["a text", { bio: "New" }, { bio: "New" }],
  ["another study year", { semester: 3 }, { semester: 5 }],
  [
    "the subject areas",
    { subjectAreas: { law: false, music: true } },
    { subjectAreas: { law: false, music: true } },
  ],
])("a form that has changed %s sends no more than that", async (_, entered, changes) => {
  const { save, sent } = openForm()
  await save(entered, [])
  expect(sent).toEqual([changes])
})

test("the next editor gets what was refused, and nothing that was saved or changed since", async () => {
  const { account, save, getRefused } = openForm()
  const entered = { bio: "Refused", firstName: "Saved", lastName: "Refused, then changed again" }
  account.defaultFormValues = { ...account.defaultFormValues, firstName: "Saved", lastName: "Ek" }
  await save(entered, [Promise.resolve(false)])
  expect(getRefused()).toEqual({ bio: "Refused" })
  expect(mockTellFailure).toHaveBeenCalledTimes(1)
})

test("a refusal of what has been changed again since isn't told", async () => {
  const { account, save, getRefused } = openForm()
  account.defaultFormValues = { ...account.defaultFormValues, bio: "Newer" }
  await save({ bio: "Refused" }, [Promise.resolve(false)])
  expect(getRefused()).toBeUndefined()
  expect(mockTellFailure).not.toHaveBeenCalled()
})
