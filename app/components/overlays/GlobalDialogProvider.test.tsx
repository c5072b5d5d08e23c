/*
 * Tests dialogs from the outside, by pressing texts and looking at what is on screen. Each test
 * draws an Opener within the real providers, on top of a store that holds nothing but
 * `authService`. That object is shared by the tests, and the last one leaves another user signed
 * in, so a test added after it starts with "otto".
 */
import { act, fireEvent, render, screen, userEvent } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import type { DialogConfiguration } from "@/components/dialog/DialogConfiguration"
import { useDialog } from "@/components/dialog/useDialog"
import { ModalHost } from "@/components/modal/ModalHost"
import { Text } from "@/components/text/Text"
import { openChanges } from "@/models/helpers/openChanges"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { ThemeWrapper } from "../ThemeWrapper"
import { GlobalDialogProvider } from "./GlobalDialogProvider"
import { ModalProvider } from "./ModalProvider"

const Opener = ({ name, ...configuration }: DialogConfiguration & { name: string }) => (
  <Text text={name} onPress={useDialog(configuration)} />
)

/**
 * Observable, so that code under test that observes the user reacts when a test changes it.
 */
const authService = observable({ userId: "ada" as string | undefined })
const changeUser = (userId?: string) => act(async () => runInAction(() => (authService.userId = userId)))

const draw = (opener: React.ReactElement) =>
  render(
    <RootStoreProvider value={{ authService } as RootStore}>
      <ModalProvider>
        <GlobalDialogProvider>{opener}</GlobalDialogProvider>
        <ModalHost name="dialog" />
      </ModalProvider>
    </RootStoreProvider>,
    { wrapper: ThemeWrapper },
  )

const press = (name: string) => userEvent.press(screen.getByText(name))

test("answers a dialog without dismissing it, and dismisses it once", async () => {
  const steps: string[] = []
  // "Nothing" has no handler, which checks that a button closes the dialog by itself.
  const buttons = [{ text: "Leave", onPress: () => steps.push("left") }, { text: "Nothing" }]
  draw(<Opener name="open" title="Leave?" buttons={buttons} onDismiss={() => steps.push("dismissed")} />)

  await press("open")
  await press("Leave")
  await press("open")
  await press("Nothing")
  expect(steps).toEqual(["left"])
  expect(screen.queryByText("Leave?")).toBeNull()

  await press("open")
  await press("Cancel")
  await press("open")
  await userEvent.press(screen.getByRole("button", { name: "Close" }))
  await press("open")
  // VoiceOver would press the middle of the screen instead, where the dialog's own buttons are.
  fireEvent(screen.getByRole("button", { name: "Close" }), "accessibilityTap")
  // Cancel, a press on Close and the accessibility tap count as one dismissal each, and "left" is
  // still there only once.
  expect(steps).toEqual(["left", "dismissed", "dismissed", "dismissed"])
  expect(screen.queryByText("Leave?")).toBeNull()
})

test("keeps the dialog that a button of another dialog opens", async () => {
  const Nested = () => {
    const openSecond = useDialog({ title: "Second", showCancelButton: false })
    return <Opener name="open" title="First" buttons={[{ text: "Next", onPress: openSecond }]} />
  }
  draw(<Nested />)

  await press("open")
  // The first dialog's close comes after its button has opened the second, and must leave the
  // second alone.
  await press("Next")
  screen.getByText("Second")
  expect(screen.queryByText("First")).toBeNull()
  expect(screen.queryByText("Cancel")).toBeNull()
})

test("a restart of the app waits until the dialog has been read", async () => {
  draw(<Opener name="open" title="Refused" />)
  await press("open")
  // Opened twice on purpose: a single Cancel must still empty openChanges, or the wait at the end
  // never finishes and the test times out.
  await press("open")
  expect(openChanges.isEmpty()).toBe(false)
  await press("Cancel")
  await openChanges.whenEmpty()
})

test("whoever has signed out can still read a dialog, but it leads nowhere; the next user doesn't see it", async () => {
  const edit = jest.fn()
  draw(<Opener name="open" title="Refused" buttons={[{ text: "Edit", onPress: edit }]} />)
  await press("open")
  // Signing out keeps the message but swaps the dialog's buttons for a plain "Got it!", so Edit
  // can't act without a user.
  await changeUser(undefined)
  screen.getByText("Refused")
  expect([screen.queryByText("Edit"), screen.queryByText("Cancel")]).toEqual([null, null])
  await press("Got it!")
  expect(screen.queryByText("Refused")).toBeNull()
  expect(edit).not.toHaveBeenCalled()

  await press("open")
  // This dialog was opened while nobody was signed in, and it has to go as soon as someone is.
  await changeUser("otto")
  expect(screen.queryByText("Refused")).toBeNull()
})
