/*
 * Renders `List` and `InfiniteScroller` where no native layout runs, with FlashList's measuring
 * functions replaced by ones that return set sizes. The tests steer row height and reachability
 * through variables that the mocks read when called, render again with other data or another
 * status, and check the texts on screen or the calls of a fake fetcher and refresher. Several
 * clear the fetcher after the first render, because a short list can ask for a page as soon as it
 * appears.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native"
import { observable, runInAction } from "mobx"
import { AppState, StyleSheet, Text } from "react-native"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import type { OperationStatus } from "@/models/helpers/status"
import { InfiniteScroller } from "./InfiniteScroller"
import { List } from "./List"

/**
 * Jest lifts mocks above the other code and lets their factories use outer variables only if the
 * name starts with `mock`.
 */
let mockRowHeight = 100
beforeEach(() => (mockRowHeight = 100))

/**
 * Not reset before each test: the one test that changes it sets it back to true itself.
 */
let mockReachable = true
jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: () => mockReachable }))

jest.mock("@shopify/flash-list/dist/recyclerview/utils/measureLayout", () => ({
  ...jest.requireActual("@shopify/flash-list/dist/recyclerview/utils/measureLayout"),
  // The window is 900 high and a row 100, so even the three rows of the longest list here fit, and
  // all of them are drawn.
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 400, height: 900 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 400, height: mockRowHeight }),
}))

const drawItem = ({ item }: { item: string }) => <Text>{item}</Text>

test("follows a store that changes its list in place, equal texts included", () => {
  const items = observable.array(["Ada"])
  render(<List data={items} renderItem={drawItem} />, { wrapper: ThemeWrapper })
  // The test doesn't render again, so the new rows show only if the list itself observes the
  // array. The second "Ada" must not be lost as a duplicate, which makes three texts.
  act(() => runInAction(() => items.push("Ada", "Bo")))
  expect(screen.getAllByText(/Ada|Bo/)).toHaveLength(3)
})

test("keeps a card that fails from taking the others along, and its cell for what comes next", () => {
  // React logs errors that a boundary catches, which would fill the output of the test.
  jest.spyOn(console, "error").mockImplementation()
  const reportError = jest.spyOn(crashReporter, "reportError").mockImplementation()
  const Card = ({ name }: { name: string }) => {
    if (name === "Bo") throw new Error("No picture")
    return <Text>{name}</Text>
  }
  const draw = (names: string[]) => (
    <List data={names} renderItem={({ item }) => <Card name={item} />} disableAnimations />
  )
  const { rerender } = render(draw(["Ada", "Bo"]), { wrapper: ThemeWrapper })
  screen.getByText("Ada")
  expect(reportError).toHaveBeenCalled()

  // "Cleo" comes at the index where "Bo" failed, so the text shows only if that cell has let go of
  // its error.
  rerender(draw(["Ada", "Cleo"]))
  screen.getByText("Cleo")
})

/** Of the row with this text. */
const cellOf = (text: string) => {
  // Climbs to the nearest ancestor with an `onLayout`, the cell that the list measures and places.
  let cell = screen.getByText(text).parent
  while (cell && !cell.props.onLayout) cell = cell.parent
  return cell!
}
const measured = (height: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width: 400, height } } })
const drawKey = ({ item }: { item: { key: string } }) => <Text>{item.key}</Text>

test("moves the rows below one that grows", () => {
  render(<List data={[{ key: "Ada" }, { key: "Bo" }]} renderItem={drawKey} />, { wrapper: ThemeWrapper })
  mockRowHeight = 150
  // Called by hand, as no layout event comes by itself here. The mock and the event both say 150,
  // so "Bo" has to move from 100 to 150.
  act(() => cellOf("Ada").props.onLayout(measured(150)))
  expect(StyleSheet.flatten(cellOf("Bo").props.style)).toMatchObject({ top: 150 })
})

test("stands a measure of a row that arrives after those above it have gone", () => {
  const cleo = { key: "Cleo" }
  const { rerender } = render(<List data={[{ key: "Ada" }, { key: "Bo" }, cleo]} renderItem={drawKey} />, {
    wrapper: ThemeWrapper,
  })
  // Taken while "Cleo" is the third row. Once the list is down to one row, this older handler
  // reports a height for a place that may no longer exist.
  const { onLayout } = cellOf("Cleo").props
  rerender(<List data={[cleo]} renderItem={drawKey} />)
  expect(() => act(() => onLayout(measured(150)))).not.toThrow()
})

// The columns are the name, the status after loading, the refresher and the expected number of
// fetches. The first and last case differ only in the refresher: with one, a load that leaves the
// data as it was leads to another request, without one it doesn't.
test.each<[string, OperationStatus, (() => void) | undefined, number]>([
  ["looks for its end again after a load that brings nothing new", "done", () => {}, 1],
  ["leaves a failed load to the user", "error", () => {}, 0],
  ["takes a load that brings nothing new for the end where nothing refreshes", "done", undefined, 0],
])("%s", (_, status, refresher, callCount) => {
  const dataFetcher = jest.fn(async () => undefined)
  const drawRow = jest.fn(drawItem)
  const draw = (current: OperationStatus) => (
    <InfiniteScroller data={["Ada"]} renderItem={drawRow} status={current} {...{ dataFetcher, refresher }} />
  )
  const { rerender } = render(draw("pending"), { wrapper: ThemeWrapper })
  dataFetcher.mockClear()
  // `draw` passes a new array each time but the same `drawRow`, so a change of status alone must
  // not draw the row again.
  drawRow.mockClear()
  rerender(draw(status))
  expect(dataFetcher).toHaveBeenCalledTimes(callCount)
  expect(drawRow).not.toHaveBeenCalled()
})

test("asks again for a page that failed, when the user goes on", () => {
  const dataFetcher = jest.fn(async () => undefined)
  const draw = (status: OperationStatus) => (
    <InfiniteScroller data={["Ada"]} renderItem={drawItem} {...{ status, dataFetcher }} />
  )
  const { rerender } = render(draw("done"), { wrapper: ThemeWrapper })
  // Drops requests from the first render, so that the counts below come from scrolling alone.
  dataFetcher.mockClear()
  fireEvent(screen.getByText("Ada"), "scrollBeginDrag")
  expect(dataFetcher).not.toHaveBeenCalled()

  rerender(draw("error"))
  fireEvent(screen.getByText("Ada"), "scrollBeginDrag")
  expect(dataFetcher).toHaveBeenCalledTimes(1)
})

test("doesn't refresh under whoever scrolls on, or whose connection comes back", async () => {
  const refresher = jest.fn()
  // No outcome while the status is "error" is just the case in which a retry by button would
  // refresh, so this shows that the unasked ways don't.
  const dataFetcher = jest.fn(async () => undefined)
  const draw = () => (
    <InfiniteScroller data={["Ada"]} renderItem={drawItem} status="error" {...{ dataFetcher, refresher }} />
  )
  // Rendering first without and then with a reachable network plays a connection that comes back.
  mockReachable = false
  const { rerender } = render(draw(), { wrapper: ThemeWrapper })
  mockReachable = true
  rerender(draw())
  // The asynchronous `act` lets the fetcher's promise settle, so that a refresh following it would
  // be seen.
  await act(async () => void fireEvent(screen.getByText("Ada"), "scrollBeginDrag"))
  expect(dataFetcher).toHaveBeenCalled()
  expect(refresher).not.toHaveBeenCalled()
})

// The fetcher's outcome decides. "error" means that there was a page and it failed again, so
// nothing refreshes; undefined means that no page was left to ask for, so the failure must have
// been a refresh, which is then repeated.
test.each([
  ["the page", "error" as const, 0],
  ["the refresh, after the last page", undefined, 1],
])("tries again at its end: %s", async (_, outcome, refreshCount) => {
  const dataFetcher = jest.fn(async () => outcome)
  const refresher = jest.fn()
  render(
    <InfiniteScroller data={["Ada"]} renderItem={drawItem} status="error" {...{ dataFetcher, refresher }} />,
    { wrapper: ThemeWrapper },
  )
  dataFetcher.mockClear()
  await act(async () => fireEvent.press(screen.getByRole("button", { name: "Refresh" })))
  expect(dataFetcher).toHaveBeenCalledTimes(1)
  expect(refresher).toHaveBeenCalledTimes(refreshCount)
})

test.each<[string, OperationStatus]>([
  ["that was cut off", "error"],
  ["that turns out to be cut off only then", "pending"],
])("asks again for a first page %s while the app was away", async (_, statusOnReturn) => {
  // Records the listeners for the app's state, so that `report` can tell them by hand that the app
  // leaves or returns.
  const listen = jest.spyOn(AppState, "addEventListener")
  const dataFetcher = jest.fn(async () => undefined)
  const draw = (status: OperationStatus) => (
    <InfiniteScroller data={[]} renderItem={drawItem} {...{ status, dataFetcher }} />
  )
  const { rerender } = render(draw("pending"), { wrapper: ThemeWrapper })
  const report = (state: "background" | "active") =>
    act(async () => listen.mock.calls.forEach(([event, tell]) => event === "change" && tell(state)))

  await report("background")
  // In the first case the failure is known before the app returns, in the second the status is
  // still "pending" then and turns to "error" only afterwards. Both must lead to exactly one
  // request.
  rerender(draw(statusOnReturn))
  dataFetcher.mockClear()
  await report("active")
  rerender(draw("error"))
  expect(dataFetcher).toHaveBeenCalledTimes(1)

  // This failure comes without the app having been away again, so the count stays at 1.
  rerender(draw("pending"))
  rerender(draw("error"))
  expect(dataFetcher).toHaveBeenCalledTimes(1)
})

const reasons = ["Nothing to show right now", "Something went wrong"]

// A list without a status counts as loaded, while "pending" and "idle" give no reason yet.
test.each<[OperationStatus | undefined, string[]]>([
  [undefined, ["Nothing to show right now"]],
  ["done", ["Nothing to show right now"]],
  ["error", ["Something went wrong"]],
  ["pending", []],
  ["idle", []],
])("says why it is empty (status: %s)", (status, texts) => {
  const emptyState = { icon: "ticket", tx: "empty-state.generic" } as const
  render(<List data={[]} renderItem={drawItem} status={status} emptyState={emptyState} />, {
    wrapper: ThemeWrapper,
  })
  // Looks for both texts in every case, so a wrong reason fails the test just as a missing one
  // does.
  expect(reasons.filter((reason) => screen.queryByText(reason, { exact: false }))).toEqual(texts)
})
