/*
 * Shows lists that load, fail or stay empty, with timers in place of a server. In Lists, two fake
 * requests share one array of pages: one appends the next page and the other starts again from the
 * first. Their statuses are merged into the one that the scroller gets.
 */
import { type ReactNode, useCallback, useRef, useState } from "react"
import {
  Box,
  Button,
  CardSkeleton,
  InfiniteScroller,
  List,
  ListItem,
  Screen,
} from "@/components/ComponentsIndex"
import type { OperationStatus } from "@/models/helpers/status"

const PAGE_SIZE = 25
/**
 * Counted from 0, so five pages can load, 5 × 25 = 125 rows.
 */
const LAST_PAGE = 4
const LOADING_TIME = 800

/**
 * Numbers the rows across pages: page 2, index 0 has the key "2-0" and the name 2 × 25 + 0 + 1 =
 * 51.
 */
const createPage = (page: number) =>
  Array.from({ length: PAGE_SIZE }, (_, index) => ({
    key: `${page}-${index}`,
    name: page * PAGE_SIZE + index + 1,
  }))

const emptyState = { icon: "ticket", tx: "empty-state.generic" } as const

const useFakeRequest = (onDone: () => void) => {
  const [status, setStatus] = useState<OperationStatus>("done")
  // A ref changes at once, whereas status is updated only with the next render. Without it, two
  // calls in quick succession would both start a timer and add two pages.
  const isPending = useRef(false)
  const run = useCallback(() => {
    if (isPending.current) return
    isPending.current = true
    setStatus("pending")
    setTimeout(() => {
      // Released before onDone, so that a new run can start from there on.
      isPending.current = false
      onDone()
      setStatus("done")
    }, LOADING_TIME)
  }, [onDone])
  return { status, run }
}

const drawRow = ({ item }: { item: { name: number } }) => (
  <ListItem
    icon="user-circle"
    title={`Student ${item.name}`}
    subtitle="Mechanical engineering"
    padding="listItemPadding"
  />
)

/** Pages of students that load as one scrolls, and start anew when pulled. */
export const Lists = () => {
  const [pages, setPages] = useState([createPage(0)])
  // The next page number is the count of pages so far, read from the latest state. The memoised
  // callback keeps run the same between renders.
  const next = useFakeRequest(
    useCallback(() => setPages((before) => [...before, createPage(before.length)]), []),
  )
  const first = useFakeRequest(useCallback(() => setPages([createPage(0)]), []))
  // A refresh in progress outranks the loading of a next page.
  const status = first.status === "pending" ? first.status : next.status

  return (
    <Screen>
      <InfiniteScroller
        data={pages.flat()}
        status={status}
        refresher={first.run}
        dataFetcher={async () => {
          // With 4 pages loaded a fifth is still requested; with 5 the call does nothing.
          if (pages.length <= LAST_PAGE) next.run()
          return undefined
        }}
        renderItem={drawRow}
      />
    </Screen>
  )
}

/**
 * A fixed height gives each empty list a bounded area to fill.
 */
const Frame = ({ children }: { children: ReactNode }) => (
  <Box height={150} marginBottom="contentMarginXs" borderWidth={1} borderColor="separator">
    {children}
  </Box>
)

/** A list without items, in each status. */
export const EmptyLists = () => {
  // Belongs to the last list alone, which starts failed so that it can be retried at once. The
  // four above it have a fixed status each.
  const [status, setStatus] = useState<OperationStatus>("error")
  // Goes through pending to done after the delay; the Fail button brings the error back for
  // another round.
  const retry = () => {
    setStatus("pending")
    setTimeout(() => setStatus("done"), LOADING_TIME)
  }
  return (
    <Screen preset="scroll" style={{ padding: 16 }}>
      {(["done", "pending", "error", "idle"] as const).map((each) => (
        <Frame key={each}>
          <List data={[]} renderItem={() => null} status={each} emptyState={emptyState} />
        </Frame>
      ))}
      <Frame>
        <List data={[]} renderItem={() => null} status={status} refresher={retry} emptyState={emptyState} />
      </Frame>
      <Button text="Fail" onPress={() => setStatus("error")} />
    </Screen>
  )
}

/**
 * Passes the position to each skeleton, from 0 to 4.
 */
export const Skeletons = () => (
  <Screen>
    {[0, 1, 2, 3, 4].map((index) => (
      <CardSkeleton key={index} index={index} />
    ))}
  </Screen>
)
