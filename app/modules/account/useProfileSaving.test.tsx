/*
 * Drives the saving hook through a real profile form and checks what is sent, what is kept as
 * refused and whether the failure is told. Each call of openForm renders one more form; a second
 * one over the same stores plays the student who returns to the editor while a save is still out.
 * Both share one account object, by which refusals and latest saves are looked up. The tests alter
 * its default values by hand to show a change or to take it back.
 */
import { act, render } from "@testing-library/react-native"
import { useFormContext } from "react-hook-form"

import type { Account } from "@/models/ModelsIndex"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { refusedProfiles } from "./refusedProfiles"
import { type UserProfileFields, UserProfileFormProvider } from "./UserProfileFormProvider"
import { useProfileSaving } from "./useProfileSaving"
import type { UserProfile } from "./useUserProfileSchema"

jest.mock("@/utils/navigation/useNavigationEvents", () => ({ useNavigationEvents: jest.fn() }))
/**
 * Jest lifts the mock factories above the declarations and lets them use outer variables only if
 * their names begin with "mock".
 */
const mockTellFailure = jest.fn()
jest.mock("@/components/dialog/useDialog", () => ({ useDialog: () => mockTellFailure }))

/** A student whose study year stands for the second of its semesters, and whose study level the app doesn't know. */
const createStores = () => {
  const held = { firstName: "Ada", lastName: "Lind", bio: null as string | null, foodPreferences: null }
  const studies = { semester: 2, studyLevel: "associate_degree", orgNodeKeys: ["country", "school"] }
  const account = {
    defaultFormValues: { ...held, ...studies },
    studentAppWorkspace: { segmentationType: "year", subjectAreaKeys: ["law"] },
  }
  return { accountService: { account }, subjectAreaStore: { subjectAreaKeys: ["law", "music"] } }
}

const openForm = (stores = createStores()) => {
  const { account } = stores.accountService
  // Rendering the form replaces this placeholder, which gives the type to the helpers below.
  let save = (_entered: Partial<UserProfileFields>, _areSaved: Promise<boolean>[]) => Promise.resolve()
  const sent: Partial<UserProfile>[] = []
  const Form = () => {
    const saveProfile = useProfileSaving()
    const { handleSubmit, setValue } = useFormContext<UserProfileFields, unknown, UserProfile>()
    save = async (entered, areSaved) => {
      for (const [name, value] of Object.entries(entered)) setValue(name as keyof UserProfileFields, value)
      // Goes through validation, so the hook gets the cast profile. Were a value invalid, nothing
      // would be sent.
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
    stores,
    setAccount: (fields: Partial<typeof account.defaultFormValues>) => {
      account.defaultFormValues = { ...account.defaultFormValues, ...fields }
    },
    sent,
    save: (...given: Parameters<typeof save>) => act(() => save(...given)),
    /** Shows the change at once. Gives a function that answers it. */
    press: async (entered: { bio: string }) => {
      let answer = (_isSaved: boolean) => {}
      const isSaved = new Promise<boolean>((resolve) => (answer = resolve))
      // Not awaited: the save hangs on an answer that only the function returned below can give.
      await act(async () => void save(entered, [isSaved]))
      // A form opened from here on counts the unanswered text among its given values.
      account.defaultFormValues = { ...account.defaultFormValues, ...entered }
      return (value: boolean) => act(async () => answer(value))
    },
    getRefused: () => refusedProfiles.get(account as object as Account),
  }
}

beforeEach(() => mockTellFailure.mockClear())

// No saves are handed back here, so nothing can be refused. The blank after "Lind " is trimmed and
// leaves no change, while study year 3 goes out as semester 2 * 3 - 1 = 5.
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

test("the next editor gets what was refused, and nothing that was saved", async () => {
  const { save, getRefused, setAccount } = openForm()
  // The account now holds the entered first name, so only the bio, still null there, can count as
  // refused.
  setAccount({ firstName: "Saved" })
  await save({ bio: "Refused", firstName: "Saved" }, [Promise.resolve(false)])
  expect(getRefused()).toEqual({ bio: "Refused" })
  expect(mockTellFailure).toHaveBeenCalledTimes(1)
})

test("of two refusals of the same field, the later one is told and offered again", async () => {
  const { press, stores } = openForm()
  const answerFirst = await press({ bio: "Old" })
  const later = openForm(stores)
  const answerSecond = await later.press({ bio: "New" })
  // A later save has sent the bio since, so this refusal is passed over in silence.
  await answerFirst(false)
  expect([mockTellFailure.mock.calls.length, later.getRefused()]).toEqual([0, undefined])
  // Takes the text back. If the account still held "New", the field would count as saved and
  // nothing would be told.
  later.setAccount({ bio: null })
  await answerSecond(false)
  expect([mockTellFailure.mock.calls.length, later.getRefused()]).toEqual([1, { bio: "New" }])
})

test.each<[string, Partial<UserProfileFields>]>([
  ["as it stands", {}],
  ["with another text", { bio: "New" }],
])("a form that is open when its text turns out to be refused sends it %s", async (_, entered) => {
  const { press, stores } = openForm()
  const answer = await press({ bio: "Refused" })
  // Its given bio is "Refused" already, so comparison alone would find no change; the entry left
  // by the refusal is what gets the field sent.
  const { getRefused, save, sent, setAccount } = openForm(stores)
  setAccount({ bio: null })
  await answer(false)
  await save(entered, [Promise.resolve(true)])
  expect([sent, getRefused()]).toEqual([[{ bio: "Refused", ...entered }], undefined])
})
