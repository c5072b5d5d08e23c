/*
 * Opens a sheet through a modal host within a test screen and checks what a screen reader can
 * reach while it is open and after it has gone. The Android variants of the platform files are put
 * in by mocks, so the result doesn't depend on the platform the tests run for.
 */
import { fireEvent, screen } from "@testing-library/react-native"
import { useState } from "react"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { Modal } from "../modal/Modal"
import { ModalHost } from "../modal/ModalHost"
import { ModalProvider } from "../overlays/ModalProvider"
import { Screen } from "../screen/Screen"
import { ThemeWrapper } from "../ThemeWrapper"
import { Text } from "../text/Text"
import { Sheet } from "./Sheet"

jest.mock("./SheetPlace", () => jest.requireActual("./SheetPlace.android"))
jest.mock("@/platform/windowOverlay/BeneathOverlays", () =>
  jest.requireActual("@/platform/windowOverlay/BeneathOverlays.android"),
)
// Android doesn't know modal views.
jest.mock("@/platform/overlayFocus/useOverlayFocus", () => ({ useOverlayFocus: () => ({ role: "dialog" }) }))

const Page = () => {
  // Starts open, so the first expectation needs no press.
  const [isOpen, setIsOpen] = useState(true)
  const sheet = isOpen && (
    <Sheet aria-label="sheet">
      <Text text="close" onPress={() => setIsOpen(false)} />
    </Sheet>
  )
  return (
    <Screen>
      <Text text="beneath" />
      <Modal hostName="own">{sheet}</Modal>
      <ModalHost name="own" />
    </Screen>
  )
}
/**
 * Leaves out elements hidden from accessibility, so a text that is drawn but hidden counts as not
 * told.
 */
const isTold = (text: string) => Boolean(screen.queryByText(text, { includeHiddenElements: false }))

test("on Android, keeps screen readers out of the screen beneath for as long as it is open", () => {
  showTestScreen(() => (
    <ThemeWrapper>
      <ModalProvider>
        <Page />
      </ModalProvider>
    </ThemeWrapper>
  ))
  expect([isTold("beneath"), isTold("close")]).toEqual([false, true])
  // This takes the sheet out of the tree at once, with no closing animation. The cleanup of its
  // effects has to give the screen back.
  fireEvent.press(screen.getByText("close"))
  expect(isTold("beneath")).toBe(true)
})
