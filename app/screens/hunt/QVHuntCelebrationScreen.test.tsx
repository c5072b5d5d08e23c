/*
 * Checks how the celebration and the back button work together, with a real root store over a fake
 * environment.
 */
import { act, render } from "@testing-library/react-native"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { installBackButton } from "@/platform/backButton/backButton.fixture"
import { QVHuntCelebrationScreen } from "./QVHuntCelebrationScreen"

test("the back button ends the celebration, and leaves the screens beneath alone", async () => {
  const pressBack = installBackButton()
  const rootStore = RootStoreModel.create(initialState, fakeEnvironment().environment)
  const { easterEggs } = rootStore.uiStore
  // Set before the render, so that the celebration is open from the start.
  easterEggs.setProp("qvHunt", "found")
  render(
    <RootStoreProvider value={rootStore}>
      <QVHuntCelebrationScreen />
    </RootStoreProvider>,
  )
  // True means that the press was handled. It changes the store and so the tree, hence `act`.
  expect(await act(async () => pressBack())).toBe(true)
  expect(easterEggs.qvHunt).toBe("inactive")
  // With the celebration gone nothing takes the press, and it is left to whatever lies beneath.
  expect(pressBack()).toBe(false)
})
