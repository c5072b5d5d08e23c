/*
 * Keeps the text of the search, asks the backend for it and turns the reply into one flat list of
 * rows. Entities go to their own stores, while the five sections here hold references to them by
 * key. The rows, the sticky positions and the flags for the screen are all derived from those
 * sections, the text and the status. Searches are numbered, so that only the newest one may change
 * the result or the status.
 */
import { types } from "mobx-state-tree"

import { searchApp, type SearchResult } from "@/services/api/search/searchApp"

import { type Activity, ActivityModel } from "../activity/ActivityModel"
import { type Company, CompanyModel } from "../company/CompanyModel"
import { type Department, DepartmentModel } from "../department/DepartmentModel"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { type MembershipType, MembershipTypeModel } from "../membership/MembershipTypeModel"
import { type Offer, OfferModel } from "../offer/OfferModel"
import {
  isSearchResultHeaderItem,
  type SearchResultFooterItem,
  type SearchResultHeaderItem,
  searchResultTypeFactory,
} from "./searchResultTypeFactory"

/**
 * Goes along with the companies and offers when their stores take them over.
 */
const CONTEXT = "app_srch"

/** The list's first row, which shows nothing: its first sticky row can't be a section's. */
const FAKE_HEADER = "FAKE_HEADER"

/**
 * The type and the model's enumeration both come from this list. "inactive" is added in the model
 * only, so it isn't a tab that callers can pass.
 */
const SEARCHABLE_TABS = ["home", "calendar", "memberships", "career", "offers", "notifications"] as const

export type SearchableTab = (typeof SEARCHABLE_TABS)[number]

/**
 * Rows of different kinds share one list without a common tag. The fake header is told by its
 * value, headers by a numeric `hitCount` and footers by a numeric `showMoreCount`.
 */
export type SearchResultItem =
  | typeof FAKE_HEADER
  | SearchResultHeaderItem
  | SearchResultFooterItem
  | Activity
  | Company
  | Department
  | MembershipType
  | Offer

const keysOf = (entities: readonly { key: string }[]) => entities.map(({ key }) => key)

/** The one search that all main tabs offer. */
export const SearchResultStoreModel = types
  .model("SearchResultStore", {
    activities: types.optional(searchResultTypeFactory(ActivityModel, "activity", "event"), {}),
    companies: types.optional(searchResultTypeFactory(CompanyModel, "company", "company"), {}),
    departments: types.optional(searchResultTypeFactory(DepartmentModel, "department", "department"), {}),
    membershipTypes: types.optional(
      searchResultTypeFactory(MembershipTypeModel, "membership-type", "membership"),
      {},
    ),
    offers: types.optional(searchResultTypeFactory(OfferModel, "offer", "offer"), {}),
    /** The tab whose search is open. */
    activeTab: types.optional(
      types.enumeration("SearchableTab", [...SEARCHABLE_TABS, "inactive"]),
      "inactive",
    ),
    searchString: "",
  })
  .volatile(status("searchApp"))
  .volatile(status("requestResult"))
  .volatile(() => ({
    /** What the result is for, while the text may be ahead of it. */
    answeredSearch: "",
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    // This order is the order on screen: `searchResult` and `sectionIndicies` both follow it.
    get sections() {
      const { activities, companies, departments, membershipTypes, offers } = self
      return [activities, companies, departments, membershipTypes, offers]
    },
    get isDirty(): boolean {
      return self.searchString !== ""
    },
  }))
  .views((self) => ({
    // Never empty: without any hit it still has six rows, the fake header and five section
    // headers. `hasHits` tells whether something was found.
    get searchResult(): SearchResultItem[] {
      return [FAKE_HEADER, ...self.sections.flatMap(({ searchResult }): SearchResultItem[] => searchResult)]
    },
    get hasHits(): boolean {
      return self.sections.some(({ hasResult }) => hasResult)
    },
    /** There is a result to show. It stays while the next one is on its way. */
    get isSearching(): boolean {
      // Depends on the status staying "done" while the text changes, which `setSearchString` sees
      // to.
      return self.isDirty && self.searchAppStatus === "done"
    },
  }))
  .views((self) => ({
    // Positions of the rows that can stick, counted in `searchResult`. With two activities and no
    // other hits they are 0, 1, 4, 5, 6 and 7, as the activities take rows 2 and 3.
    get sectionIndicies(): number[] {
      return self.searchResult.flatMap((item, index) =>
        item === FAKE_HEADER || isSearchResultHeaderItem(item) ? [index] : [],
      )
    },
  }))
  .actions((self) => ({
    setActiveTab(tab?: SearchableTab) {
      self.activeTab = tab ?? "inactive"
    },
    setSearchString(text: string) {
      self.searchString = text
      // "done" is kept so that the last result stays visible while the student types on. From
      // "idle" or "error" there is nothing to keep, so the status becomes "pending" at once.
      if (self.searchAppStatus !== "done") self.searchAppStatus = "pending"
    },
    clearSearchResult() {
      self.sections.forEach((section) => section.clearResult())
    },
    /** Hands the entities to their stores: first those that others refer to. */
    setExternalData(result: SearchResult): void {
      const { rootStore } = self
      rootStore.officeLocationStore.addOfficeLocations(result.officeLocations)
      rootStore.membershipStore.addMembershipTypes(result.membershipTypes)
      rootStore.companyStore.addCompanies(result.companies, CONTEXT)
      rootStore.departmentStore.addDepartments(result.departments)
      rootStore.activityStore.addActivities(result.activities)
      rootStore.offerStore.addOffers(result.offers, CONTEXT)
    },
  }))
  .actions((self) => ({
    // The entities go in first, because the hits set afterwards refer to them by key. `hitList`
    // leaves out a hit that has no entity.
    setSearchResult(result: SearchResult): void {
      self.setExternalData(result)
      self.activities.setHits(keysOf(result.activities))
      // Hidden offers are dropped from the hits only, after the offer store has taken them. With
      // the flag off every offer stays.
      const { isHiddenPlgOffer } = self.rootStore.offerStore
      self.offers.setHits(
        keysOf(result.offers).filter((key) => !__FLAGS__.PLG_OFFER || !isHiddenPlgOffer(key)),
      )
      self.companies.setHits(keysOf(result.companies))
      self.departments.setHits(keysOf(result.departments))
      self.membershipTypes.setHits(keysOf(result.membershipTypes))
    },
  }))
  .actions((self) => {
    // Belongs to this store instance but not to its state, so it is neither saved nor observed.
    let searchCount = 0
    return {
      searchApp: asyncAction(self, function* (searchString: string): Flow {
        // An empty text takes a number too, so that clearing outdates a request on its way: "a"
        // gets 1, clearing gets 2, and the reply to 1 is then ignored.
        const search = ++searchCount
        if (!searchString) {
          self.searchString = ""
          self.clearSearchResult()
          self.searchAppStatus = "idle"
          return
        }
        self.setSearchString(searchString)

        // The imported request, not the action of the same name.
        const request = searchApp({ searchString })
        // The request has a status of its own, `requestResult`, so an older one that ends late
        // doesn't touch `searchAppStatus`.
        const outcome = yield* runRequest(self, "requestResult", request, (result) => {
          // The replies to a quick typist may overtake each other.
          if (search !== searchCount) return
          self.setSearchResult(result)
          self.answeredSearch = searchString
        })
        // An older request may also fail late. Without this check its error would replace the
        // status of the newer search.
        if (search === searchCount) self.searchAppStatus = outcome
      }),
    }
  })
