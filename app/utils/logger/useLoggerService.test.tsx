/*
 * Runs the hook against storage held in a map, and checks that records outlast a reload, that
 * saving ends with the component and that damaged data is dropped. Each simulated run of the app
 * gets its own modules, so the map is all that passes from one run to the next. The tests compare
 * two views of the records: the batch in memory and the batch last saved.
 */
import { act, renderHook } from "@testing-library/react-native"

const mockStorage = new Map<string, string>()
/**
 * Loading waits for this promise, so a test can hold the set-up open with a pending one. The
 * "mock" prefix is needed: Jest lifts `jest.mock` above the imports and lets its factory use only
 * outer variables named so.
 */
let mockLoading = Promise.resolve()
jest.mock("@/platform/keyValueStore/keyValueStore", () => ({
  load: async (key: string) => {
    await mockLoading
    return JSON.parse(mockStorage.get(key) ?? "null")
  },
  save: async (key: string, value: unknown) => void mockStorage.set(key, JSON.stringify(value)),
}))

const record = (target: string) => ({ type: "load" as const, target })
const stored = () => {
  const { batch } = JSON.parse(mockStorage.get("logger-v1") ?? '{"batch":[]}')
  return batch.map(({ target }: { target: string }) => target)
}

/** The app as it is after a reload: only the storage remains. */
const startApp = () => {
  let app!: typeof import("./logger-service/loggerService") & typeof import("./useLoggerService")
  jest.isolateModules(() => {
    // Without this, the isolated modules would load a second copy of React, and its hooks would
    // fail under the renderer that the test file already holds.
    jest.doMock("react", () => mockReact)
    app = { ...require("./logger-service/loggerService"), ...require("./useLoggerService") }
  })
  const inMemory = () => app.loggerService.batch.map(({ target }) => target)
  return { ...app, inMemory }
}
const mockReact = jest.requireActual("react")
/**
 * The short timer lets the chained promises of loading and saving run out before anything is
 * checked.
 */
const settle = () => act(async () => new Promise((resolve) => setTimeout(resolve, 5)))

beforeEach(() => {
  mockStorage.clear()
  mockLoading = Promise.resolve()
})

test("brings unsent records back after a reload, ahead of new ones", async () => {
  const firstRun = startApp()
  const onReady = jest.fn()
  renderHook(() => firstRun.useLoggerService(onReady))
  await settle()
  expect(onReady).toHaveBeenCalledTimes(1)
  firstRun.loggerService.addToBatch([record("a"), record("b")])
  await settle()

  const secondRun = startApp()
  // Added before the set-up has loaded anything, so "a" and "b" from storage have to be put in
  // front of it.
  secondRun.loggerService.addToBatch(record("c"))
  const { unmount } = renderHook(() => secondRun.useLoggerService())
  await settle()
  expect(secondRun.inMemory()).toEqual(["a", "b", "c"])

  // Mounting again within the same run must not load the saved batch a second time, which would
  // give "a", "b" twice.
  unmount()
  renderHook(() => secondRun.useLoggerService())
  await settle()
  expect(secondRun.inMemory()).toEqual(["a", "b", "c"])

  secondRun.loggerService.addToBatch(record("d"))
  await settle()
  expect(stored()).toEqual(["a", "b", "c", "d"])
})

test("stops saving when its component goes away, also before the set-up has ended", async () => {
  // Gone early, the component unmounts while loading is pending: `onReady` stays uncalled and the
  // subscription ends as soon as it arrives. Otherwise the set-up finishes first, `onReady` runs
  // once and the later unmount ends the subscription.
  for (const goesEarly of [true, false]) {
    let finishLoading = () => {}
    mockLoading = new Promise((resolve) => (finishLoading = resolve))
    const app = startApp()
    const onReady = jest.fn()
    const { unmount } = renderHook(() => app.useLoggerService(onReady))

    if (goesEarly) unmount()
    finishLoading()
    await settle()
    expect(onReady).toHaveBeenCalledTimes(goesEarly ? 0 : 1)
    unmount()

    app.loggerService.addToBatch(record("a"))
    await settle()
    expect(stored()).toEqual([])
  }
})

// In turn: text that is no JSON, which makes the mocked load reject, then null, an object without
// a batch, a record without its type, and a null record.
test.each(["{", "null", '{"authStatus":"pending"}', '{"batch":[{"target":"a"}]}', '{"batch":[null]}'])(
  "starts afresh with damaged saved data: %s",
  async (damaged) => {
    mockStorage.set("logger-v1", damaged)
    const app = startApp()
    app.loggerService.addToBatch(record("b"))
    renderHook(() => app.useLoggerService())
    await settle()
    expect(app.inMemory()).toEqual(["b"])

    // A second record shows that saving still works after the damaged data, and that it overwrites
    // it.
    app.loggerService.addToBatch(record("c"))
    await settle()
    expect(stored()).toEqual(["b", "c"])
  },
)
