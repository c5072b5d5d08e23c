/*
 * Runs scans through the real root store, with a faked server answer, and checks what the
 * organiser sees, hears and feels. The draw helper builds the store and renders a scanner inside
 * it; openScanner adds a small component that exposes the latest variant and scan handler. Sound
 * and vibration are replaced by mocks, so the tests can read which clip was played and which
 * pattern was sent.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, render, screen } from "@testing-library/react-native"
import { observer } from "mobx-react-lite"
import type { ReactNode } from "react"
import { glyphMap } from "@/components/icon/glyphMap"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { loadSoundClip } from "@/platform/sound/loadSoundClip"
import { vibrate } from "@/platform/vibration/vibrate"
import { colors } from "@/theme/ThemeIndex"
import { ScanFeedback } from "./feedback/ScanFeedback"
import { useScannedHandler } from "./scanner/useScannedHandler"
import { useScannerVariant } from "./scanner/useScannerVariant"
import { useScannerVibes } from "./scanner/useScannerVibes"
import { TicketScannerContainer } from "./TicketScannerContainer"

jest.mock("@/platform/vibration/vibrate", () => ({ vibrate: jest.fn() }))
jest.mock("@/platform/sound/loadSoundClip", () => ({ loadSoundClip: jest.fn() }))
// Each sound file becomes a plain string equal to the variant it belongs to, so the list of played
// sounds can be compared with the variant directly.
jest.mock("../../../assets/sounds/error.mp3", () => "error")
jest.mock("../../../assets/sounds/failure.mp3", () => "failure")
jest.mock("../../../assets/sounds/success.mp3", () => "success")

const ticket = {
  ticketPurchaseKey: "ticket",
  activityTitle: "Club night",
  ticketTypeName: "Entrance",
  claimedAt: "2026-01-01T12:00:00Z",
  statusUpdatedAt: "2026-01-01T12:00:00Z",
}

const draw = async (scanner: ReactNode) => {
  const played: string[] = []
  // The fake clip notes its source instead of playing it. After one accepted ticket, played is
  // ["success"].
  jest.mocked(loadSoundClip).mockImplementation(async (source) => ({
    play: async () => void played.push(String(source)),
    unload: () => {},
  }))
  // The mock is shared by all cases, and lastCall would otherwise still hold the pattern of the
  // case before.
  jest.mocked(vibrate).mockClear()

  // A test sets its own answer on respond before it scans. The same mock counts how often the
  // request was sent.
  const respond = jest.fn((): object => ({}))
  const { environment } = fakeEnvironment({ "put /v3/activities/club-night/consume-ticket": respond })
  const rootStore = RootStoreModel.create(initialState, environment)
  render(
    <RootStoreProvider value={rootStore}>
      <ThemeWrapper>{scanner}</ThemeWrapper>
    </RootStoreProvider>,
  )
  // Gives the clips, which load asynchronously, time to arrive. A scan before that would vibrate
  // without a sound.
  await act(async () => {})
  return { respond, played, service: rootStore.ticketScannerService }
}

const openScanner = async () => {
  // The object stays the same while each render overwrites its fields, so a test must read
  // current.variant after the scan and not keep an earlier copy.
  const current = {} as { variant: string; scan: ReturnType<typeof useScannedHandler> }
  const Scanner = observer(() => {
    useScannerVibes()
    current.variant = useScannerVariant()
    current.scan = useScannedHandler({ activityKey: "club-night" })
    return <ScanFeedback onOverflow={() => {}} />
  })
  return { current, ...(await draw(<Scanner />)) }
}

/**
 * In order: the variant, which is also the sound; the number of buzzes; the icon; and the colour
 * of both title and icon.
 */
const LOOKS = {
  good: ["success", 1, "check-circle", colors.qrScannerSuccessFeedbackTitle],
  bad: ["failure", 3, "exclaimation-circle", colors.qrScannerFailureFeedbackTitle],
  broken: ["error", 3, "exclamation-triangle", colors.qrScannerErrorFeedbackTitle],
} as const

// The first column is the status in the server's answer. "emailTransferred" and "unknown" are no
// keys of scanOutcomes, so their rows also cover the step that turns an answer into a scanner
// status.
test.each([
  ["successfullyConsumed", "good", "Ticket consumed"],
  ["alreadyConsumed", "bad", "Ticket no longer available"],
  ["refunded", "bad", "Ticket no longer available"],
  ["emailTransferred", "bad", "Ticket no longer available"],
  ["unknown", "broken", "Something went wrong"],
] as const)("a ticket that is %s looks, sounds and feels %s", async (status, look, title) => {
  const { current, respond, played } = await openScanner()
  respond.mockReturnValue({ data: { ...ticket, status } })
  await act(async () => current.scan!({ data: "ticket" }))

  const [sound, buzzes, icon, color] = LOOKS[look]
  expect([current.variant, played]).toEqual([sound, [sound]])
  // The pattern is the first argument of the last call. An empty list stands in if there was no
  // call, so the length check fails with a clear message.
  const [pulses = []] = jest.mocked(vibrate).mock.lastCall ?? []
  // Pauses stand between the buzzes: three buzzes have two pauses, which makes 2 * 3 - 1 = 5
  // entries, and a single buzz makes 1.
  expect(pulses).toHaveLength(2 * buzzes - 1)
  expect(screen.getByRole("heading", { name: title })).toHaveStyle({ color })
  // The icon is drawn as a character of an icon font, so it is found by its glyph as text.
  const glyph = String.fromCodePoint(glyphMap[icon])
  expect(screen.getByText(glyph, { includeHiddenElements: true })).toHaveStyle({ color })
})

test("a rejected ticket never shows the colours of the one before", async () => {
  const { current, respond, service } = await openScanner()
  respond.mockReturnValueOnce({ data: { ...ticket, status: "successfullyConsumed" } })
  // Calls the service directly, because the scan handler is undefined during the cooldown that
  // follows a scan.
  await act(() => service.consumeTicket("club-night", "ticket"))
  expect(current.variant).toBe("success")
  respond.mockReturnValueOnce({ status: 400 })
  await act(() => service.consumeTicket("club-night", "another"))
  expect(current.variant).toBe("error")
})

test("a code that the camera reads twice at once is sent once, and none while a scan is being taken back", async () => {
  const { current, respond, service } = await openScanner()
  respond.mockReturnValue({ data: { ...ticket, status: "successfullyConsumed" } })
  // Keeps the handler of one render. Both reads below go through it before a new render could take
  // it away, so its own check of the service has to stop the second.
  const scan = current.scan!
  await act(async () => {
    scan({ data: "ticket" })
    scan({ data: "ticket" })
  })
  expect(respond).toHaveBeenCalledTimes(1)

  act(() => service.morvellsTicket!.initUndoConsume())
  // The kept handler is called once more although the hook no longer hands it out. The count stays
  // at 1 because the ticket is being restored.
  await act(async () => scan({ data: "ticket" }))
  expect(respond).toHaveBeenCalledTimes(1)
})

test("of two open scanners, only the one in view tells how a scan went", async () => {
  const navigation = createNavigationContainerRef()
  const Stack = createNativeStackNavigator()
  const { played, respond, service } = await draw(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="scanner">
          {() => <TicketScannerContainer activityKey="club-night" />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await act(async () => navigation.dispatch(StackActions.push("scanner")))
  respond.mockReturnValue({ status: 400 })
  await act(() => service.consumeTicket("club-night", "ticket"))
  // Hidden elements count too, so a title in the covered scanner would be found and make two.
  const getTitles = () =>
    screen.queryAllByRole("heading", { name: "Something went wrong", includeHiddenElements: true })
  expect([getTitles().length, played]).toEqual([1, ["error"]])

  // The scanner that comes back into view must neither show the old result nor play its sound
  // again.
  await act(async () => navigation.goBack())
  expect([getTitles().length, played]).toEqual([0, ["error"]])
})
