/*
 * Runs the alerts on a root store with a faked server and drives them by the store's flag, presses
 * and the clock. The open helper loads two notifications, renders the tree and returns a function
 * that raises an alert by its key; shown and wait then read the screen and move time.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native"
import { NavigationContainer } from "@react-navigation/native"
import { PixelRatio, StyleSheet, type TextStyle } from "react-native"
import { ModalHost, ModalProvider } from "@/components/ComponentsIndex"
import { NOTIFICATION_HEIGHT } from "@/components/notification/notificationLayout"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { announce } from "@/platform/announcement/announce"
import { NotificationAlerts } from "./NotificationAlerts"

// Replaced by a mock so that the announced texts can be read back from its calls.
jest.mock("@/platform/announcement/announce", () => ({ announce: jest.fn() }))
jest.mock("@/platform/doublePress/isSecondPress", () => ({ isSecondPress: () => true }))

/**
 * The minute fills a single digit after a zero, so it must lie between 0 and 9. The key doubles as
 * the text by which the tests find the alert.
 */
const message = (notificationKey: string, minute: number) => ({
  notificationKey,
  createdAt: `2026-03-01T12:0${minute}:00Z`,
  eventType: "system_message",
  metadata: { message: notificationKey },
  fallbackMessage: notificationKey,
  fallbackPath: "notifications",
  isRead: false,
})

const open = async () => {
  const { environment } = fakeEnvironment({
    "get /v4/notifications": () => ({ data: [message("older", 1), message("newer", 2)] }),
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  await rootStore.notificationStore.getNotifications()
  // Faked only after the awaited load, which runs on real time, and before the render, so that
  // timers started by the banner obey wait.
  jest.useFakeTimers()
  render(
    <ThemeWrapper>
      <RootStoreProvider value={rootStore}>
        <NavigationContainer>
          <ModalProvider>
            <NotificationAlerts />
            <ModalHost name="alert" />
          </ModalProvider>
        </NavigationContainer>
      </RootStoreProvider>
    </ThemeWrapper>,
  )
  return (key: string) => act(() => rootStore.notificationStore.notificationByKey(key)?.setShowAlert(true))
}

/**
 * The result has a fixed order, older first, whatever the order on screen.
 */
const shown = () => ["older", "newer"].filter((text) => screen.queryByText(text))
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

afterEach(() => jest.useRealTimers())

// The older alert comes at 0 and the newer at 5000. After 6900 more the clock is at 11900, well
// past the older one's 7 seconds, yet the newer still shows; another 200 brings it to 7100 of its
// own.
test("a newer alert takes the place of an older one, and gets 7 seconds of its own", async () => {
  const alert = await open()
  alert("older")
  wait(5000)
  alert("newer")
  wait(6900)
  expect(shown()).toEqual(["newer"])
  expect(jest.mocked(announce).mock.calls.flat()).toEqual(["older", "newer"])
  wait(200)
  // The older alert must not come back either, since dismissal clears both.
  expect(shown()).toEqual([])
})

test("an alert stays when a press on it opens nothing", async () => {
  const alert = await open()
  alert("newer")
  fireEvent.press(screen.getByText("newer"))
  expect(shown()).toEqual(["newer"])
})

test("an alert has room for all its lines in the largest letters", async () => {
  // Set before the render, so that any size worked out from the font scale already sees 3.
  jest.spyOn(PixelRatio, "getFontScale").mockReturnValue(3)
  const alert = await open()
  alert("newer")
  // Text without a multiplier limit grows by the full scale, so 3 is the default here.
  const { style, numberOfLines, maxFontSizeMultiplier = 3 } = screen.getByText("newer").props
  const { lineHeight = 0 } = StyleSheet.flatten<TextStyle>(style)
  expect(numberOfLines * lineHeight * maxFontSizeMultiplier).toBeLessThanOrEqual(NOTIFICATION_HEIGHT)
})
