import { when } from "mobx"
import { type IStateTreeNode, isAlive } from "mobx-state-tree"

import type { RequestFunction } from "@/services/api/ApiIndex"
import type { CareerFilterDto } from "@/services/api/career-filter/CareerFilterDto"
import { asChange } from "@/services/api/asChange"
import { isRefused } from "@/services/api/isRefused"

import type { OfficeLocationSnapshot } from "../company/OfficeLocationModel"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import type { Environment } from "../helpers/Environment"
import { openChanges } from "../helpers/openChanges"
import { runRequest } from "../helpers/runRequest"
import type { OperationState, PageOutcome } from "../helpers/status"
import type { RootStore } from "../root-store/RootStore"

/** The map has no pages. */
const MOST_MAP_ITEMS = 100

type FeedStore = IStateTreeNode & {
  readonly env: Environment
  readonly rootStore: RootStore
  /** The next load of the feed starts it over. */
  shouldRefreshFeed: boolean
  readonly currentOffset: number
  readonly offsetIncrement: number
  readonly onLastPage: boolean
  flipPage(received: number, askedFor: number): void
  reread(): void
}

type Page = { offset: number; limit: number; updateCareerFilterDto?: CareerFilterDto }
type Good<Result> = Extract<Result, { kind: "ok" }>
/** Problems bring no offices. */
type Reply = { kind: string; officeLocations?: OfficeLocationSnapshot[] }

type Feed<FeedName extends string, MapName extends string, Result extends Reply> = {
  /** The operations whose statuses show the loads of the list and those of the map. */
  feed: FeedName
  map: MapName
  request: (page: Page) => RequestFunction<Result>
  /**
   * Takes in a page whose offices are stored already, and tells how many items the server sent. The first page
   * replaces the feed.
   */
  take: (page: Good<Result>, context: string | undefined, isFirstPage: boolean) => number
  empty: () => void
}

/** How a store loads what suits the career filter: page by page for its list, up to 100 at once for its map. */
export const createFilteredFeed = <FeedName extends string, MapName extends string, Result extends Reply>(
  self: FeedStore & OperationState<FeedName> & OperationState<MapName>,
  { feed, map, request, take, empty }: Feed<FeedName, MapName, Result>,
) => {
  /** Counts how often the feed has been started over. Replies from before are dropped. */
  let restarts = 0
  /** Loads go one at a time, since each begins where the one before it has ended. */
  let lastLoad: Promise<unknown> = Promise.resolve()
  /** The feed holds what suited the student before a change. Should its restart fail, that may not pass for the new. */
  let isUnsuitable = false

  const statuses = self as Record<string, unknown>
  const isPending = (name: FeedName | MapName) => statuses[`${name}Status`] === "pending"
  const setStatus = (name: FeedName | MapName, status: "pending" | "done") => {
    statuses[`${name}Status`] = status
  }

  const getOutcome = (name: FeedName | MapName): PageOutcome => {
    const status = statuses[`${name}Status`]
    return status === "done" || status === "error" ? status : undefined
  }

  const restart = () => {
    restarts++
    self.reread()
  }

  /** Loads the page at the cursor, and tells whether the feed has been started over meanwhile. */
  function* loadPage(name: FeedName | MapName, context: string | undefined, limit: number): Flow<boolean> {
    const run = restarts
    const offset = self.currentOffset
    const { careerFilter } = self.rootStore
    const update = careerFilter.isUnsent && offset === 0 ? careerFilter.startUpdate() : undefined

    let isFilterRefused = false
    const send: RequestFunction<Result> = async (client, config) => {
      const page = { offset, limit, updateCareerFilterDto: update?.dto }
      const result = await request(page)(client, config)
      isFilterRefused = isRefused(result)
      // Before the companies or jobs, which refer to them.
      if (result.officeLocations && run === restarts && isAlive(self))
        await self.rootStore.officeLocationStore.addOfficeLocationsInSlices(result.officeLocations)
      return result
    }
    const outcome = yield* runRequest(
      self as OperationState<string> & FeedStore,
      name,
      update ? asChange(send) : send,
      (reply) => {
        if (run === restarts) self.flipPage(take(reply, context, offset === 0), limit)
      },
    )
    const isOutdated = run !== restarts
    if (outcome === "done" || isFilterRefused) update?.settle(outcome === "done")
    else update?.postpone()

    if (isOutdated) setStatus(name, "pending")
    // With a refused choice, the one before counts again.
    else if (outcome === "done" || (update && isFilterRefused)) isUnsuitable = false
    else if (isUnsuitable) empty()
    return isOutdated
  }

  function* waitForTurn(): Flow {
    yield lastLoad
    const { accountService, careerFilter } = self.rootStore
    // The server matches by subject areas too, which may be on their way to it.
    const isSaving = () =>
      accountService.account?.studentAppWorkspace?.updateStatus === "pending" ||
      careerFilter.currentUpdate !== undefined
    // Whoever else has waited may have begun another update. After a sign-out, nobody ends it.
    while (isAlive(self) && isSaving()) yield when(() => !isAlive(self) || !isSaving())
  }

  const loadFeedPage = asyncAction(self, function* (context?: string): Flow<PageOutcome> {
    const run = restarts
    setStatus(feed, "pending")
    yield* waitForTurn()
    // A later restart has a load of its own.
    if (run !== restarts) return undefined
    // The map may have loaded the rest meanwhile.
    if (self.onLastPage) setStatus(feed, "done")
    else yield* loadPage(feed, context, self.offsetIncrement)
    return getOutcome(feed)
  })
  const queueFeedPage = (context?: string) => {
    const load = loadFeedPage(context)
    lastLoad = load
    const { currentUpdate, isUnsent } = self.rootStore.careerFilter
    if (isUnsent || currentUpdate) openChanges.add(load)
    return load
  }

  const isMapFull = (maximum: number) => self.onLastPage || self.currentOffset >= maximum
  const loadMap = asyncAction(self, function* (context: string, maximum: number): Flow {
    setStatus(map, "pending")
    yield* waitForTurn()
    if (isMapFull(maximum)) return setStatus(map, "done")

    const isOutdated = yield* loadPage(map, context, maximum - self.currentOffset)
    // Not awaited: what has been queued meanwhile waits for this load.
    if (isOutdated) void queueMap(context, maximum)
    // What the list had failed to load has come with the map.
    else if (getOutcome(map) === "done" && getOutcome(feed) === "error") setStatus(feed, "done")
  })
  const queueMap = (context: string, maximum: number): Promise<unknown> =>
    (lastLoad = loadMap(context, maximum))

  return {
    /** Loads the next page, or starts the feed over. */
    async getFeed(context?: string, refresh: boolean = self.shouldRefreshFeed): Promise<PageOutcome> {
      if (refresh) {
        isUnsuitable ||= self.shouldRefreshFeed
        self.shouldRefreshFeed = false
        restart()
      } else if (isPending(feed) || self.onLastPage) return undefined
      return queueFeedPage(context)
    },
    /** Has the server keep the edited career filter, and starts the feed over with it. */
    async updateFilter(): Promise<void> {
      self.rootStore.careerFilter.setUnsent(true)
      isUnsuitable = true
      restart()
      await queueFeedPage("updt_fltr")
    },
    /** Fills the feed up to so many items at once. */
    async getMap(context: string, maximum = MOST_MAP_ITEMS): Promise<void> {
      if (isPending(map)) return
      // The list may have loaded what the map had failed to.
      if (isMapFull(maximum)) return setStatus(map, "done")
      await queueMap(context, maximum)
    },
  }
}
