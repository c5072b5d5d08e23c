/*
 * Types and presses its way through the dialog while the server's answer is held back until the
 * test sends it. The open helper returns the offer, the posted bodies, ways to cover and uncover
 * the screen, and the answer function. A mail must have been sent before it is answered.
 */
import { act, screen, userEvent, waitFor } from "@testing-library/react-native"
import { observable } from "mobx"
import { SafeAreaProvider } from "react-native-safe-area-context"
import { ModalHost, ModalProvider } from "@/components/ComponentsIndex"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment, heldReply } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { studentDto } from "@/services/api/account/accountDto.fixture"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { VerifyStudentDialog } from "./VerifyStudentDialog"

/**
 * The safe area provider draws nothing until it has metrics, and no native side measures them
 * here.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}

const open = async () => {
  const mail = heldReply()
  // Collects each posted body, so its length tells how many mails were asked for.
  const bodies: unknown[] = []
  const { environment } = fakeEnvironment({
    "get /v4/account": () => ({ data: studentDto }),
    "post v1/verify-email-address": (body) => {
      bodies.push(body)
      return mail.responder()
    },
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  await rootStore.accountService.getAccount()

  // Observable, so that the dialog renders again when the flag changes.
  const offer = observable({
    key: "coffee",
    showVerifyStudentDialog: true,
    // Called without an argument it closes the dialog, which is how the dialog uses it.
    setShowVerifyStudentDialog: (show = false) => {
      offer.showVerifyStudentDialog = show
    },
  })
  const { cover, uncover } = showTestScreen(() => (
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeWrapper>
        <RootStoreProvider value={rootStore}>
          <ModalProvider>
            <VerifyStudentDialog offer={offer} />
            <ModalHost name="dialog" />
            <ModalHost name="root" />
          </ModalProvider>
        </RootStoreProvider>
      </ThemeWrapper>
    </SafeAreaProvider>
  ))
  return {
    offer,
    bodies,
    cover,
    uncover,
    // The async act lets the reply work its way through promises and renders before the test goes
    // on.
    answer: (status: number, data = {}) => act(async () => mail.send({ status, data })),
  }
}

/**
 * Looked up anew at each call, so it reads the field's current value.
 */
const address = () => screen.getByLabelText("Student email")
const press = (name: string) => userEvent.press(screen.getByRole("button", { name }))

test("sends the cleaned address once, and keeps it when the server refuses", async () => {
  const { bodies, answer } = await open()
  // An empty field fails validation, so nothing may reach the server.
  await press("Send verification email")
  screen.getByText("Required")
  expect(bodies).toEqual([])

  await userEvent.type(address(), " Ada@KIVO.test ")
  await press("Send verification email")
  await waitFor(() => expect(bodies).toHaveLength(1))
  // The first mail is still unanswered here, so this press must not post another.
  await press("Send verification email")
  expect(bodies).toEqual([
    expect.objectContaining({ email: "ada@kivo.test", requireStudentEmailDomain: true }),
  ])
  expect((bodies[0] as { redirectUrl: string }).redirectUrl).toContain("page=offer&key=coffee")

  await answer(400, { error: { code: 0, message: "", metadata: null } })
  screen.getByText("The email provided is not a valid student email")
  // Cleaning applies to what is sent; the field keeps the blanks and capitals as typed.
  expect(address().props.value).toBe(" Ada@KIVO.test ")

  // One more key clears the old refusal.
  await userEvent.type(address(), "x")
  expect(screen.queryByText("The email provided is not a valid student email")).toBeNull()
})

test("tells how a mail went whose dialog was cancelled", async () => {
  const { offer, answer } = await open()
  await userEvent.type(address(), "ada@student.test")
  await press("Send verification email")
  // Cancelled while the mail is still on its way; the answer that comes later must be told all the
  // same.
  await press("Cancel")
  expect(offer.showVerifyStudentDialog).toBe(false)

  await answer(200)
  screen.getByText(/^Verification email sent/)
})

test("only the screen in view tells about the mail", async () => {
  const { answer, cover, uncover } = await open()
  await userEvent.type(address(), "ada@student.test")
  await press("Send verification email")
  // The answer arrives while another screen lies on top. It stays silent there, but the status is
  // kept, so the message appears once the screen is back in view.
  cover()
  await answer(200)
  expect(screen.queryByText(/^Verification email sent/)).toBeNull()
  uncover()
  screen.getByText(/^Verification email sent/)
})
