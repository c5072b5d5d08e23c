/*
 * Checks against a whole root store which opening links are held, and that holding one postpones
 * the app onboarding prompt.
 */
import { fakeEnvironment } from "../helpers/fakeEnvironment"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

// Paths are compared as plain text: "signup" starts with an unauthenticated pattern, while the
// leading slash keeps "/signup" from matching one.
test.each([
  ["offer/1", true],
  ["ticketScanner/party/session", true],
  ["/signup", true],
  ["signup", false],
  ["verifyAccount/now", false],
])("the link %s is held for the tabs: %s", (path, isHeld) => {
  const rootStore: RootStore = RootStoreModel.create(initialState, fakeEnvironment().environment)
  // Under way rather than prompting, so neither kind of link may change it.
  rootStore.uiStore.setProp("careerOnboardingStatus", "active")
  rootStore.linkingService.setInitialLinkPath(path)

  expect(rootStore.linkingService.initialLinkPath).toBe(isHeld ? path : undefined)
  // A prompt must not cover what the link opens.
  expect(rootStore.uiStore).toMatchObject({
    appOnboardingStatus: isHeld ? "postponed" : "prompting",
    careerOnboardingStatus: "active",
  })
})
