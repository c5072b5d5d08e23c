/*
 * Keeps companies by key and derives the career feed from those with a place in it. A load runs
 * through the functions of createFilteredFeed, which hand a page to addCompanies; that limits the
 * boosted companies and passes each one to addCompany, which records it and writes it to the map.
 * From the map the views go step by step to the sorted feed and then to the rows with promotion
 * frames or ads, later blocks building on earlier ones.
 */
import { types } from "mobx-state-tree"

import { getCompaniesByFilter } from "@/services/api/company/getCompaniesByFilter"
import { logger } from "@/utils/logger/LoggerIndex"

import { createFilteredFeed } from "../career-filter/createFilteredFeed"
import type { CompanyAd } from "../company-ad/CompanyAdModel"
import type { FeedModuleType } from "../feed/FeedModuleType"
import { addToMap } from "../helpers/addToMap"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import { type Company, CompanyModel, type CompanySnapshot } from "./CompanyModel"
import { getCompanyLoggerMetadata } from "./getCompanyLoggerMetadata"
import { framePromotions, insertExtras, type PromotionRow } from "./companyFeedRows"
import { limitPromotions } from "./limitPromotions"
import type { OfficeLocationSnapshot } from "./OfficeLocationModel"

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
  .extend(withPagination({ offsetIncrement: 10, initialOffsetIncrement: 5, isFirstPageShared: true }))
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
      // A feedIndex of 0 stands for no place in the feed, so places that are in use must start at
      // 1.
      return self.companies.filter(({ feedIndex }) => feedIndex !== 0)
    },
  }))
  .views((self) => ({
    get boostedCompanies(): Company[] {
      return self.unsortedFeedCompanies.filter(({ isPromoted }) => isPromoted)
    },
    get feedCompanies(): Company[] {
      // Sorted as a copy, since sort works in place and would reorder the cached array. Promoted
      // companies lead whatever their index: one with feedIndex 12 stands before an ordinary one
      // with 3, and within each group feedIndex decides.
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
      // With ads for the feed, the positions are 0, 2, 4 and so on; without them they start at 2.
      return position % 2 === 0 && (position > 0 || self.rootStore.companyAdStore.hasSneakyCompanyAds)
    },
  }))
  .views((self) => ({
    /** The rows of the career feed. Ads stand in it only for students who have nothing coming up. */
    get companyFeed(): CompanyFeedItem[] {
      const { feedCompanies, boostedCompanyCount, hasBoostedCompanies, shouldInsertExtras } = self
      const { activityStore, companyAdStore } = self.rootStore
      // Tested against "no" and not for "yes", so any other value also keeps the ads out.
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
    addCompany(snapshot: CompanySnapshot, context?: string): void {
      const { key, profile } = snapshot
      // Looked up before the write, because the map hands out the live company: afterwards it
      // would have the new details. A held company that gets its first details counts as
      // "initial", and the same full record once more as "refresh".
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
    addCompanies(snapshots: readonly CompanySnapshot[], context?: string, refresh = false): void {
      // Clearing comes before the boosted keys and the count are read below, so a restarted feed
      // has all its promotion places free again. The companies only leave the feed; the map keeps
      // them.
      if (refresh) {
        self.remoteBoostedCompanyCount = 0
        self.unsortedFeedCompanies.forEach((company) => company.leaveFeed())
      }
      const { boostedCompaniesKeySet, remoteBoostedCompanyCount } = self
      const limited = limitPromotions(snapshots, boostedCompaniesKeySet, remoteBoostedCompanyCount)
      // The count goes on from page to page, so the limit applies to the whole feed and not to
      // each page anew.
      self.remoteBoostedCompanyCount = limited.boostedCount
      limited.companies.forEach((company) => self.addCompany(company, context))
    },
  }))
  .actions((self) => ({
    /** Takes in what a reply brings: the offices first, which the companies refer to. */
    takeCompanies(
      reply: { companies: CompanySnapshot[]; officeLocations: OfficeLocationSnapshot[] },
      context?: string,
      refresh = false,
    ): void {
      self.rootStore.officeLocationStore.addOfficeLocations(reply.officeLocations)
      self.addCompanies(reply.companies, context, refresh)
    },
  }))
  .actions((self) => {
    const { getFeed, getMap, updateFilter } = createFilteredFeed(self, {
      feed: "getCompanyFeed",
      map: "getMapCompanies",
      request: getCompaniesByFilter,
      take(page, context, isFirstPage) {
        // Adds companies only, so the offices they refer to must already be in their store.
        self.addCompanies(page.companies, context, isFirstPage)
        return page.receivedCount
      },
      // No companies plus a refresh: those in the feed leave it, and the boosted count returns to
      // 0.
      empty: () => self.addCompanies([], undefined, true),
    })
    return { getCompanyFeed: getFeed, getMapCompanies: getMap, updateFilter }
  })
