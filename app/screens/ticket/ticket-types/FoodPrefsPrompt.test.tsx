/*
 * Tests the prompt with its dialog and form against fake stores whose saves end only when a test
 * says so. Each call of updateFoodPrefs adds a function to answers: answers[0] ends the first save
 * and answers[1] the second. That lets a save end after its dialog has been cancelled and another
 * one opened.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import { ModalHost, ModalProvider } from "@/components/ComponentsIndex"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { FoodPrefsPrompt } from "./FoodPrefsPrompt"

const mockTellRefusal = jest.fn()
// Jest lifts this call above the imports, and lets the factory use an outer variable because its
// name starts with "mock".
jest.mock("@/components/dialog/useDialog", () => ({ useDialog: () => mockTellRefusal }))

const showPrompt = () => {
  const answers: ((outcome?: string) => void)[] = []
  const account = observable({ foodPreferences: null as string | null })
  const updateFoodPrefs = jest.fn(
    (text: string) =>
      new Promise<string>((resolve) =>
        answers.push((outcome = "done") => {
          // Only a successful save changes the account, which the prompt observes.
          if (outcome === "done") runInAction(() => (account.foodPreferences = text))
          resolve(outcome)
        }),
      ),
  )
  const toggleBeenPromtedForFoodPreferences = jest.fn()
  const stores = {
    accountService: { account, updateFoodPrefs, resetFoodPrefsStatus: jest.fn() },
    settingsStore: { toggleBeenPromtedForFoodPreferences },
  }
  render(
    <ThemeWrapper>
      <RootStoreProvider value={stores as object as RootStore}>
        <ModalProvider>
          <FoodPrefsPrompt />
          <ModalHost name="dialog" />
        </ModalProvider>
      </RootStoreProvider>
    </ThemeWrapper>,
  )
  const submit = async (text: string) => {
    fireEvent.press(screen.getByRole("button", { name: "Add food preferences" }))
    fireEvent.changeText(await screen.findByLabelText("Food preferences"), text)
    fireEvent.press(screen.getByRole("button", { name: "Submit" }))
    // The form validates asynchronously, so the save begins some time after the press. Without
    // this wait, answers could still be empty when a test reaches for it.
    await waitFor(() => expect(updateFoodPrefs).toHaveBeenLastCalledWith(text))
  }
  return { answers, submit, toggleBeenPromtedForFoodPreferences }
}

test("an earlier text that is saved late neither closes the next dialog nor ends the prompt", async () => {
  const { answers, submit, toggleBeenPromtedForFoodPreferences } = showPrompt()
  await submit("Vegan")
  fireEvent.press(screen.getByRole("button", { name: "Cancel" }))
  await submit("Nut allergy")
  // The account has a text from here on, yet the prompt must not count as done while the second
  // dialog is open.
  await act(async () => answers[0]?.())
  expect(screen.getByLabelText("Food preferences").props.value).toBe("Nut allergy")
  expect(toggleBeenPromtedForFoodPreferences).not.toHaveBeenCalled()

  await act(async () => answers[1]?.())
  expect(screen.queryByLabelText("Food preferences")).toBeNull()
  expect(toggleBeenPromtedForFoodPreferences).toHaveBeenCalled()
})

test("whoever has closed the dialog hears that their text was refused", async () => {
  const { answers, submit } = showPrompt()
  await submit("Nut allergy")
  fireEvent.press(screen.getByRole("button", { name: "Cancel" }))
  // No dialog is left to show the failure, so it has to be told by other means.
  await act(async () => answers[0]?.("error"))
  expect(mockTellRefusal).toHaveBeenCalledTimes(1)
})
