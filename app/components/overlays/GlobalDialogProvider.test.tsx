import { fireEvent, render, screen, userEvent } from "@testing-library/react-native"
import type { DialogConfiguration } from "@/components/dialog/DialogConfiguration"
import { useDialog } from "@/components/dialog/useDialog"
import { ModalHost } from "@/components/modal/ModalHost"
import { Text } from "@/components/text/Text"
import { ThemeWrapper } from "../ThemeWrapper"
import { GlobalDialogProvider } from "./GlobalDialogProvider"
import { ModalProvider } from "./ModalProvider"

const Opener = ({ name, ...configuration }: DialogConfiguration & { name: string }) => (
  <Text text={name} onPress={useDialog(configuration)} />
)

const draw = (opener: React.ReactElement) =>
  render(
    <ModalProvider>
      <GlobalDialogProvider>{opener}</GlobalDialogProvider>
      <ModalHost name="dialog" />
    </ModalProvider>,
    { wrapper: ThemeWrapper },
  )

const press = (name: string) => userEvent.press(screen.getByText(name))

test("answers a dialog without dismissing it, and dismisses it once", async () => {
  const steps: string[] = []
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
  await press("Next")
  screen.getByText("Second")
  expect(screen.queryByText("First")).toBeNull()
  expect(screen.queryByText("Cancel")).toBeNull()
})
