/*
 * Presses the save button inside the real profile form, with a fake store behind it. The first
 * press comes with nothing ticked and must show an error without calling `update`. Then one area
 * is ticked, and the second press must save it.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native"
import { useFormContext } from "react-hook-form"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { UserProfileFormProvider } from "@/modules/account/UserProfileFormProvider"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { SubjectAreaButtonStack } from "./SubjectAreaButtonStack"

test("saves a valid choice only, and says what is wrong with another", async () => {
  const update = jest.fn()
  jest.spyOn(console, "error").mockImplementation() // the test's only screen has nowhere to go back to
  const names = { firstName: "Ada", lastName: "Lind", bio: null, foodPreferences: null }
  const studies = { semester: 1, studyLevel: "bachelor", orgNodeKeys: ["country"] }
  // The names and studies are filled in, so the subject areas are what the first press fails on.
  const account = {
    defaultFormValues: { ...names, ...studies },
    studentAppWorkspace: { restartIfDue: jest.fn(), update },
  }
  const subjectAreaStore = { subjectAreaKeys: ["law"] }
  const store = { accountService: { account }, subjectAreaStore } as object as RootStore
  // Replaced once `Ticker` renders, as `setValue` can only be had inside the form's provider.
  let tick = () => {}
  const Ticker = () => {
    const { setValue } = useFormContext()
    tick = () => setValue("subjectAreas.law", true)
    return null
  }
  showTestScreen(() => (
    <ThemeWrapper>
      <RootStoreProvider value={store}>
        <UserProfileFormProvider>
          <Ticker />
          <SubjectAreaButtonStack />
        </UserProfileFormProvider>
      </RootStoreProvider>
    </ThemeWrapper>
  ))

  fireEvent.press(screen.getByRole("button", { name: "Save" }))
  // Validation is asynchronous. Only once the message shows does the missing call below prove
  // anything.
  await screen.findByText("At least one required")
  expect(update).not.toHaveBeenCalled()

  tick()
  fireEvent.press(screen.getByRole("button", { name: "Save" }))
  // Just the changed field is expected, without names or studies.
  await waitFor(() => expect(update).toHaveBeenCalledWith({ subjectAreas: { law: true } }))
})
