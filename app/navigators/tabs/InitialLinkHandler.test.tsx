/*
 * Runs the handler inside a real navigation container, with a small observable in place of the
 * linking service and with fake timers. A test puts a path into the store, mounts the container,
 * moves the clock around the handler's delay of 200 ms and then compares the open pages. Links
 * reach the container through the linking options, as they would in the app, so the tests see
 * pages that either side has opened.
 */
import { NavigationContainer } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { act, render } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { navigationRef } from "@/utils/navigation/navigationRef"
import { InitialLinkHandler } from "./InitialLinkHandler"

const ROOT = "https://link.test"
const Stack = createNativeStackNavigator<{ bottomTabs: undefined; companyProfile: undefined }>()

/**
 * Shared by the tests, so its path is cleared before each one. It has to be observable, or the
 * handler wouldn't render again when a path comes in.
 */
const linkingService = observable({
  initialLinkPath: undefined as string | undefined,
  resetInitialLinkPath: () => runInAction(() => (linkingService.initialLinkPath = undefined)),
})
const hold = (path: string) => act(() => runInAction(() => (linkingService.initialLinkPath = path)))
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
/**
 * Gives the path of a page opened by a link and the name of any other, so a page opened twice
 * would stand in the list twice.
 */
const getPages = () => navigationRef.getRootState()?.routes.map(({ name, path }) => path ?? name)

/**
 * Set when the container subscribes to links, so openLink works only after show.
 */
let openInContainer: (url: string) => void
/**
 * A link that comes while the app runs reaches both the store and the container.
 */
const openLink = async (path: string) => {
  await hold(path)
  await act(() => openInContainer(ROOT + path))
}

const show = async (launchPath?: string) => {
  // The initialRouteName puts bottomTabs beneath a linked page. Without it a launch link would
  // open companyProfile alone, with no handler mounted and nothing to go back to.
  const linking = {
    prefixes: [ROOT],
    config: { initialRouteName: "bottomTabs", screens: { companyProfile: "company/:companyKey" } } as const,
    getInitialURL: async () => launchPath && ROOT + launchPath,
    subscribe: (open: typeof openInContainer) => {
      openInContainer = open
    },
  }
  const view = render(
    <RootStoreProvider value={{ linkingService } as unknown as RootStore}>
      <NavigationContainer ref={navigationRef} linking={linking}>
        <Stack.Navigator>
          <Stack.Screen name="bottomTabs" component={InitialLinkHandler} />
          <Stack.Screen name="companyProfile">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </RootStoreProvider>,
  )
  // The container draws its screens once the promise of the initial URL has settled. Advancing by
  // zero lets that happen without using up any of the 200 ms.
  await wait(0)
  return view
}

beforeEach(() => {
  jest.useFakeTimers()
  linkingService.resetInitialLinkPath()
})
afterEach(() => jest.useRealTimers())

test("opens a link that came before the tabs, once", async () => {
  await hold("company/a")
  await show()
  await wait(199)
  expect(getPages()).toEqual(["bottomTabs"])

  // 199 ms have passed without a page; this one completes the delay.
  await wait(1)
  expect(getPages()).toEqual(["bottomTabs", "/company/a"])
  expect(linkingService.initialLinkPath).toBeUndefined()
})

test("a link that comes right after the tabs takes the place of the one before them", async () => {
  await hold("/company/a")
  await show()
  await wait(150)
  // The new path clears the first timer at 150 ms and starts another that ends at 350 ms. By then
  // the stored path is b while the missed one is still a, so the handler opens neither, and b is
  // there once, from the container.
  await openLink("/company/b")
  await wait(500)
  expect(getPages()).toEqual(["bottomTabs", "/company/b"])
})

test.each([
  [
    "has launched the app",
    async () => {
      await hold("/company/a")
      await show("/company/a")
    },
  ],
  [
    "came while it ran",
    async () => {
      await show()
      await openLink("/company/a")
    },
  ],
])("the page of a link that %s stays closed when the student leaves it at once", async (_, open) => {
  await open()
  expect(getPages()).toEqual(["bottomTabs", "/company/a"])

  // Leaves before the timer ends. When it fires, it clears the path without opening the page
  // again.
  await act(() => navigationRef.goBack())
  await wait(500)
  expect(getPages()).toEqual(["bottomTabs"])
  expect(linkingService.initialLinkPath).toBeUndefined()
})

test("keeps the link when the student signs out meanwhile", async () => {
  await hold("company/a")
  const { unmount } = await show()
  await wait(100)
  // Unmounting clears the timer, so the path stays in the store for the next time the tabs are
  // mounted.
  unmount()
  await wait(500)
  expect(linkingService.initialLinkPath).toBe("company/a")
})
