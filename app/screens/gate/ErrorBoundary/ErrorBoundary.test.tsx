/*
 * Lets a child throw while it renders and checks what the boundary does next: report, show the
 * details and offer a reload. The crash reporter and the updates are spied on, so nothing is sent
 * or restarted.
 */
import { render, screen, userEvent } from "@testing-library/react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { updates } from "@/platform/updates/updates"
import { ErrorBoundary } from "./ErrorBoundary"

const error = new TypeError("No start date")
/**
 * Throws on every render, so React can't recover by trying again.
 */
const Faulty = () => {
  throw error
}

/**
 * Only the account is filled in, and the cast stands for the rest of the store. Without an
 * argument there is no account, a case that the error's screen has to bear as well.
 */
const draw = (account?: { uid: string }) =>
  render(
    <RootStoreProvider value={{ accountService: { account } } as RootStore}>
      <ErrorBoundary>
        <Faulty />
      </ErrorBoundary>
    </RootStoreProvider>,
    { wrapper: ThemeWrapper },
  )

// React logs errors that a boundary catches, which would clutter the output.
beforeEach(() => jest.spyOn(console, "error").mockImplementation())
// Removes the spies, so that one test's mocks and call counts don't reach the next.
afterEach(() => jest.restoreAllMocks())

test("reports the error once, with where it happened, and shows it", () => {
  const reportError = jest.spyOn(crashReporter, "reportError").mockImplementation()
  draw({ uid: "student-1" })

  expect(reportError).toHaveBeenCalledTimes(1)
  // The error must be the very one thrown, and the stack has to name the boundary among the
  // components.
  expect(reportError).toHaveBeenCalledWith(error, undefined, {
    componentStack: expect.stringContaining("at ErrorBoundary"),
  })
  // A text that isn't found throws, so these two lines are checks in themselves.
  screen.getByText("TypeError: No start date")
  screen.getByText("student-1")
})

test("stays up when the reload fails, so that it can be tried again", async () => {
  // The first reload is rejected and later ones succeed.
  const reload = jest
    .spyOn(updates, "restartOnNewest")
    .mockRejectedValueOnce(new Error("offline"))
    .mockResolvedValue()
  draw()
  // The button is looked up anew for each press, so the second lookup fails if the first reload's
  // error has taken the screen down.
  await userEvent.press(screen.getByRole("button", { name: "Reset app" }))
  await userEvent.press(screen.getByRole("button", { name: "Reset app" }))
  expect(reload).toHaveBeenCalledTimes(2)
})
