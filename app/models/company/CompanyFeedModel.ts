import { types } from "mobx-state-tree"

import type { CareerFilterDto } from "@/services/api/career-filter/CareerFilterDto"
import { getCompaniesByFilter } from "@/services/api/company/getCompaniesByFilter"
import { logger } from "@/utils/logger/LoggerIndex"

import type { CompanyAd } from "../company-ad/CompanyAdModel"
import type { FeedModuleType } from "../feed/FeedModuleType"
import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import { type Company, CompanyModel, type CompanySnapshot } from "./CompanyModel"
import { getCompanyLoggerMetadata } from "./getCompanyLoggerMetadata"
import { framePromotions, insertExtras, type PromotionRow } from "./companyFeedRows"
import { limitPromotions } from "./limitPromotions"
import type { OfficeLocationSnapshot } from "./OfficeLocationModel"

const MOST_MAP_COMPANIES = 100

export type CompanyFeedItem = Company | CompanyAd | typeof FeedModuleType.CareerAds | PromotionRow

/** Every company that has come in since the sign-in, and the feed of those that suit the career filter. */
export const CompanyFeedModel = types
  .model("CompanyFeed", {
    companyMap: types.map(CompanyModel),
    /** The next load of the feed starts it over. */
    shouldRefreshFeed: false,
    /** How many boosted companies the server has sent for the feed since it was last started over. */
    remoteBoostedCompanyCount: types.optional(types.integer, 0),
  })
  .volatile(status("getCompanyFeed"))
  .volatile(status("getMapCompanies"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withPagination({ offsetIncrement: 10, initialOffsetIncrement: 5 }))
  .views((self) => ({
    /** In the order in which they came. */
    get companies(): Company[] {
      return [...self.companyMap.values()]
    },
    get companyCount(): number {
      return self.companyMap.size
    },
  }))
  .views((self) => ({
    get unsortedFeedCompanies(): Company[] {
      return self.companies.filter(({ feedIndex }) => feedIndex !== 0)
    },
  }))
  .views((self) => ({
    get boostedCompanies(): Company[] {
      return self.unsortedFeedCompanies.filter(({ isPromoted }) => isPromoted)
    },
    get feedCompanies(): Company[] {
      return [...self.unsortedFeedCompanies].sort(
        (a, b) => Number(b.isPromoted) - Number(a.isPromoted) || a.feedIndex - b.feedIndex,
      )
    },
    get feedCompanyCount(): number {
      return self.unsortedFeedCompanies.length
    },
  }))
  .views((self) => ({
    get boostedCompanyCount(): number {
      return self.boostedCompanies.length
    },
    get hasBoostedCompanies(): boolean {
      return self.boostedCompanies.length > 0
    },
    get boostedCompaniesKeySet(): Set<string> {
      return new Set(self.boostedCompanies.map(({ key }) => key))
    },
    get hasFeedCompanies(): boolean {
      return self.feedCompanyCount > 0
    },
    /** With a "+" while there may be more. */
    get feedCompanyCountLabel(): string {
      return `${self.feedCompanyCount}${self.onLastPage ? "" : "+"}`
    },
    get showBoosterCarousel(): boolean {
      const { accountService, companyAdStore } = self.rootStore
      return (
        self.feedCompanyCount > 0 &&
        Boolean(accountService.account?.hasCareerEnabled) &&
        companyAdStore.hasCarouselCompanyAds
      )
    },
    shouldInsertExtras(position: number): boolean {
      return position % 2 === 0 && (position > 0 || self.rootStore.companyAdStore.hasSneakyCompanyAds)
    },
  }))
  .views((self) => ({
    /** The rows of the career feed. Ads stand in it only for students who have nothing coming up. */
    get companyFeed(): CompanyFeedItem[] {
      const { feedCompanies, boostedCompanyCount, hasBoostedCompanies, shouldInsertExtras } = self
      const { activityStore, companyAdStore } = self.rootStore
      if (activityStore.hasUpcomingActivities !== "no") {
        return framePromotions(feedCompanies, boostedCompanyCount)
      }
      return insertExtras(feedCompanies, {
        ads: companyAdStore.sneakyCompanyAdList,
        hasCarousel: self.showBoosterCarousel,
        hasBoostedCompanies,
        shouldInsertExtras,
      })
    },
  }))
  .actions((self) => ({
    /** The context is where in the app the company has been asked for. */
    addCompany(snapshot: CompanySnapshot, context: string): void {
      const { key, profile } = snapshot
      const held = self.companyMap.get(key)
      const bringsDetails = Boolean(profile?.details) && !held?.profile?.details
      logger.recordLoad({
        action: !held || bringsDetails ? "initial" : "refresh",
        element: profile?.details ? "full" : "partial",
        target: profile ? "comp_prf" : "comp",
        context,
        entities: { rootCompanyKeys: [key], companyProfileKey: profile?.key },
        metadata: getCompanyLoggerMetadata(snapshot),
      })
      addToMap(self.companyMap, snapshot)
    },
    setShouldRefreshFeed(shouldRefresh: boolean) {
      self.shouldRefreshFeed = shouldRefresh
    },
  }))
  .actions((self) => ({
    /** With `refresh`, the feed then holds only what these companies bring. */
    addCompanies(snapshots: readonly CompanySnapshot[], context: string, refresh = false): void {
      if (refresh) {
        self.remoteBoostedCompanyCount = 0
        self.unsortedFeedCompanies.forEach((company) => company.leaveFeed())
      }
      const { boostedCompaniesKeySet, remoteBoostedCompanyCount } = self
      const limited = limitPromotions(snapshots, boostedCompaniesKeySet, remoteBoostedCompanyCount)
      self.remoteBoostedCompanyCount = limited.boostedCount
      limited.companies.forEach((company) => self.addCompany(company, context))
    },
  }))
  .actions((self) => ({
    /** Takes in what a reply brings: the offices first, which the companies refer to. */
    takeCompanies(
      reply: { companies: CompanySnapshot[]; officeLocations: OfficeLocationSnapshot[] },
      context: string,
      refresh = false,
    ): void {
      self.rootStore.officeLocationStore.addOfficeLocations(reply.officeLocations)
      self.addCompanies(reply.companies, context, refresh)
    },
  }))
  .actions((self) => {
    /** Counts how often the feed has been started over. Replies from before are dropped. */
    let restarts = 0
    /** The filter that the server is still to be told. */
    let newFilter: CareerFilterDto | undefined
    /** Loads go one at a time, since each begins where the one before it has ended. */
    let lastLoad: Promise<unknown> = Promise.resolve()

    const restart = () => {
      restarts++
      self.reread()
    }

    /** Loads the page at the cursor, and tells whether the feed has been started over meanwhile. */
    function* loadPage(
      name: "getCompanyFeed" | "getMapCompanies",
      context: string,
      limit: number,
    ): Flow<boolean> {
      const run = restarts
      const offset = self.currentOffset
      const filter = newFilter
      newFilter = undefined
      const request = getCompaniesByFilter({ offset, limit, updateCareerFilterDto: filter })
      const outcome = yield* runRequest(self, name, request, (page) => {
        if (run !== restarts) return
        self.flipPage(page.companies.length, limit)
        self.takeCompanies(page, context, offset === 0)
      })
      if (run === restarts) return false
      if (outcome === "error") newFilter ??= filter
      self[`${name}Status`] = "pending"
      return true
    }

    const loadFeedPage = asyncAction(self, function* (context: string): Flow {
      const run = restarts
      self.getCompanyFeedStatus = "pending"
      yield lastLoad
      // A later restart has a load of its own.
      if (run !== restarts) return
      // The map may have loaded the rest meanwhile.
      if (self.onLastPage) self.getCompanyFeedStatus = "done"
      else yield* loadPage("getCompanyFeed", context, self.offsetIncrement)
    })
    const queueFeedPage = (context: string) => (lastLoad = loadFeedPage(context))

    const isMapFull = (maximum: number) => self.onLastPage || self.currentOffset >= maximum
    const loadMapCompanies = asyncAction(self, function* (context: string, maximum: number): Flow {
      self.getMapCompaniesStatus = "pending"
      yield lastLoad
      if (isMapFull(maximum)) {
        self.getMapCompaniesStatus = "done"
        return
      }
      const isOutdated = yield* loadPage("getMapCompanies", context, maximum - self.currentOffset)
      // Not awaited: what has been queued meanwhile waits for this load.
      if (isOutdated) void queueMapCompanies(context, maximum)
    })
    const queueMapCompanies = (context: string, maximum: number): Promise<unknown> =>
      (lastLoad = loadMapCompanies(context, maximum))

    return {
      /** Loads the next page, or starts the feed over. */
      async getCompanyFeed(context: string, refresh: boolean = self.shouldRefreshFeed): Promise<void> {
        if (refresh) {
          self.shouldRefreshFeed = false
          restart()
        } else if (self.getCompanyFeedStatus === "pending" || self.onLastPage) return
        await queueFeedPage(context)
      },
      /** Has the server keep the edited career filter, and starts the feed over with it. */
      async updateFilter(): Promise<void> {
        newFilter = self.rootStore.careerFilter.updateDto
        restart()
        await queueFeedPage("updt_fltr")
      },
      /** Fills the feed up to so many companies at once, since the map has no pages. */
      async getMapCompanies(context: string, maximum = MOST_MAP_COMPANIES): Promise<void> {
        if (self.getMapCompaniesStatus === "pending" || isMapFull(maximum)) return
        await queueMapCompanies(context, maximum)
      },
    }
  })
