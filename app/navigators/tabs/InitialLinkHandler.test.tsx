import { LinkingContext } from "@react-navigation/native"
import { act, render } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { openPath } from "../linking/openPath"
import { InitialLinkHandler } from "./InitialLinkHandler"

jest.mock("../linking/openPath", () => ({ openPath: jest.fn() }))

const linkingService = observable({
  initialLinkPath: undefined as string | undefined,
  resetInitialLinkPath: () => runInAction(() => (linkingService.initialLinkPath = undefined)),
})
const hold = (path: string) => act(() => runInAction(() => (linkingService.initialLinkPath = path)))
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
const opened = () => jest.mocked(openPath).mock.calls.map(([path]) => path)

const show = () =>
  render(
    <LinkingContext.Provider value={{ options: { prefixes: [] } }}>
      <RootStoreProvider value={{ linkingService } as unknown as RootStore}>
        <InitialLinkHandler />
      </RootStoreProvider>
    </LinkingContext.Provider>,
  )

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  linkingService.resetInitialLinkPath()
})
afterEach(() => jest.useRealTimers())

test("opens a link that came before the tabs, once", () => {
  hold("home")
  show()
  wait(199)
  expect(opened()).toEqual([])

  wait(1)
  expect(opened()).toEqual(["home"])
  expect(linkingService.initialLinkPath).toBeUndefined()
})

test("of two links right after each other only the second opens", () => {
  show()
  hold("company/a")
  wait(150)
  hold("company/b")
  wait(500)
  expect(opened()).toEqual(["company/b"])
})

test("keeps the link when the student signs out meanwhile", () => {
  const { unmount } = show()
  hold("company/a")
  wait(100)
  unmount()
  wait(500)
  expect(opened()).toEqual([])
  expect(linkingService.initialLinkPath).toBe("company/a")
})
