/*
 * Tests lazyScreen where its behaviour shows: a failure stays inside the screen, a failed load can
 * be tried again, and loaded code is there on the first render. Loaders are plain async functions,
 * so no real import takes part.
 */
import { fireEvent, render, screen } from "@testing-library/react-native"
import { Text } from "react-native"
import { theme, ThemeProvider } from "@/theme/ThemeIndex"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { logger } from "@/utils/logger/LoggerIndex"
import { lazyScreen } from "./lazyScreen"

const Page = ({ title }: { title: string }) => <Text>{title}</Text>

// React logs errors thrown while rendering, so the console is silenced along with the crash
// reports.
test("keeps a screen that fails from taking down what is around it", async () => {
  jest.spyOn(console, "error").mockImplementation()
  jest.spyOn(crashReporter, "reportError").mockImplementation()
  const Failing = () => {
    throw new Error("No start date")
  }
  const LazyPage = lazyScreen(async () => Failing)
  render(
    <ThemeProvider theme={theme}>
      <Text>Tabs</Text>
      <RootStoreProvider value={{ accountService: {} } as RootStore}>
        <LazyPage />
      </RootStoreProvider>
    </ThemeProvider>,
  )
  // ErrorScreen prints the error through `String`, hence the "Error: " in front. The text beside
  // the screen must still be there.
  await screen.findByText("Error: No start date")
  screen.getByText("Tabs")
})

test("offers another try when a screen's code can't be loaded, and loads it once", async () => {
  jest.spyOn(logger, "error").mockImplementation()
  const offline = new Error("offline")
  // Opening calls `load` twice, as a failed call is repeated at once, so two rejections are needed
  // before the button shows. The press makes the third call, which succeeds.
  const load = jest.fn().mockRejectedValueOnce(offline).mockRejectedValueOnce(offline).mockResolvedValue(Page)
  const LazyPage = lazyScreen<{ title: string }>(load)
  const show = (title: string) =>
    render(
      <ThemeProvider theme={theme}>
        <LazyPage title={title} />
      </ThemeProvider>,
    )

  show("Events")
  fireEvent.press(await screen.findByRole("button"))
  await screen.findByText("Events")

  show("Jobs")
  // Found without waiting, and still three calls: the second screen starts with the component that
  // the first one loaded.
  expect(screen.getByText("Jobs")).toBeTruthy()
  expect(load).toHaveBeenCalledTimes(3)
})

test("shows a preloaded screen at once", async () => {
  const LazyPage = lazyScreen<{ title: string }>(async () => Page)
  LazyPage.preload()
  // One turn passes the result through the `catch` in `loadOnce`, the next stores it. Rendered
  // earlier, the screen would start with the spinner.
  await Promise.resolve()
  await Promise.resolve()
  render(<LazyPage title="Events" />)
  screen.getByText("Events")
})
