/*
 * Holds the offers in one map by key, and derives from it the lists for the feed, the saved offers
 * and the owners. Each request passes its reply through setExternalData before the offers, because
 * addOffer drops an offer whose owner isn't in the stores yet. The feed comes page by page under
 * the current filter: one load runs at a time, and a refresh asked for meanwhile makes that load
 * start over. A failed request leaves the feed as it is unless the filter has changed since the
 * last page taken.
 */
import { getSnapshot, types } from "mobx-state-tree"

import { getCompanyOffers } from "@/services/api/offer/getCompanyOffers"
import { getDepartmentOffers } from "@/services/api/offer/getDepartmentOffers"
import { getOffer } from "@/services/api/offer/getOffer"
import { getOffersByFilter } from "@/services/api/offer/getOffersByFilter"
import { getSavedOffers } from "@/services/api/offer/getSavedOffers"
import { isNotNull } from "@/utils/isNotNull"
import { logger } from "@/utils/logger/LoggerIndex"
import { buildContext } from "@/utils/records/buildContext"

import type { CompanySnapshot } from "../company/CompanyModel"
import type { OfficeLocationSnapshot } from "../company/OfficeLocationModel"
import type { DepartmentSnapshot } from "../department/DepartmentModel"
import { addToMap } from "../helpers/addToMap"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { openReference } from "../helpers/openReference"
import { runRequest } from "../helpers/runRequest"
import { type RequestOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withPagination } from "../helpers/withPagination"
import { withRootStore } from "../helpers/withRootStore"
import type { MembershipTypeSnapshot } from "../membership/MembershipTypeModel"
import { getOfferLoggermeta } from "./getOfferLoggermeta"
import { type Offer, OfferModel, type OfferSnapshot } from "./OfferModel"
import { OffersFilterModel } from "./OffersFilterModel"
import { OfferViewabilityModule } from "./OfferViewabilityModule"

const DETAIL_CONTEXT = buildContext("offr", "detl")
const OWNER_PAGE = { offset: 0, limit: 100 }

const moduleKeyOf = (listKey: string) => `offer-viewability-module_${listKey}`

/** What a reply brings besides the offers, which refer to it. */
type ExternalData = {
  companies: CompanySnapshot[]
  departments: DepartmentSnapshot[]
  locations: OfficeLocationSnapshot[]
  membershipTypes?: MembershipTypeSnapshot[]
}

/** Every offer that has come in since the sign-in, and the feed of those that suit the filter. */
export const OfferStoreModel = types
  .model("OfferStore", {
    offers: types.map(OfferModel),
    filter: types.optional(OffersFilterModel, {}),
    viewabilityModules: types.map(OfferViewabilityModule),
    /** The home feed's carousel of offers is on screen. */
    offerFeedModuleIsViewable: false,
    homeFeedReferences: types.array(openReference(OfferModel)),
  })
  .volatile(status("getOffersByFilter"))
  .volatile(status("getOffersByCompany"))
  .volatile(status("getOffersByDepartment"))
  .volatile(status("getSavedOffers"))
  .volatile(status("getOffer"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withPagination({ offsetIncrement: 10, initialOffsetIncrement: 6, isFirstPageShared: true }))
  .views((self) => ({
    /** In the order in which they came. */
    get offerList(): Offer[] {
      return [...self.offers.values()]
    },
    get offerCount(): number {
      return self.offers.size
    },
    offerByKey(key?: string): Offer | undefined {
      return key ? self.offers.get(key) : undefined
    },
    get viewableHomeFeedOffers(): Offer[] {
      return self.homeFeedReferences.filter(isNotNull)
    },
    viewabilityModuleByKey(listKey: string) {
      return self.viewabilityModules.get(moduleKeyOf(listKey))
    },
    /** The festival partner's campaign offer shows under conditions of its own. */
    isHiddenPlgOffer(key: string): boolean {
      return key === __ENV__.PLG_OFFER_KEY && !self.filter.canShowPlgOffer
    },
  }))
  .views((self) => {
    // The type is compared as well as the key, so a company and a department with equal keys keep
    // their offers apart. Without a key the list is empty.
    const ownedBy = (type: Offer["owner"]["type"], key?: string) =>
      key ? self.offerList.filter(({ owner, ownerKey }) => owner.type === type && ownerKey === key) : []
    return {
      get feedOffers(): Offer[] {
        // A feedIndex of 0 keeps an offer out of the feed: indexes 3, 0 and 1 come out as 1 and 3.
        // The filter makes a new array, so the sort leaves the order of offerList alone.
        return self.offerList
          .filter(({ feedIndex, key }) => feedIndex !== 0 && !self.isHiddenPlgOffer(key))
          .sort((a, b) => a.feedIndex - b.feedIndex)
      },
      /** The newest first. */
      get savedOffers(): Offer[] {
        return self.offerList
          .filter(({ isSaved }) => isSaved)
          .sort((a, b) => b.startDate.getTime() - a.startDate.getTime())
      },
      offersByCompanyKey: (companyKey?: string): Offer[] => ownedBy("company", companyKey),
      offersByDepartmentKey: (departmentKey?: string): Offer[] => ownedBy("department", departmentKey),
    }
  })
  .actions((self) => ({
    /** The context is where in the app the offer has been asked for. */
    addOffer(snapshot: OfferSnapshot, context: string): void {
      const { key, owner, details } = snapshot
      // With the flag on, a hidden campaign offer isn't even stored, whichever request brings it.
      // With the flag off it is stored, and feedOffers leaves it out. That second check also
      // covers an offer stored before the filter changed.
      if (__FLAGS__.PLG_OFFER && self.isHiddenPlgOffer(key)) return

      const { companyStore, departmentStore } = self.rootStore
      const [companyKey, departmentKey] =
        owner.type === "company" ? [String(owner.company)] : [undefined, String(owner.department)]
      // The owner has to be in its store by now. Otherwise the offer is logged and skipped, and
      // the rest of the batch goes on.
      if (!companyStore.companyByKey(companyKey) && !departmentStore.departmentByKey(departmentKey ?? "")) {
        logger.error(new Error(`The owner of the offer ${key} is missing`))
        return
      }

      const held = self.offers.get(key)
      // Details that come for the first time count as an initial load: a partial offer followed by
      // a full one gives "initial" twice, and another full one "refresh". This runs before
      // addToMap, while held still shows the earlier state.
      logger.recordLoad({
        action: !held || (details && !held.details) ? "initial" : "refresh",
        element: details ? "full" : "partial",
        target: "offr",
        context,
        entities: {
          rootCompanyKeys: companyKey ? [companyKey] : [],
          rootDepartmentKeys: departmentKey ? [departmentKey] : [],
          offerKey: key,
        },
        metadata: getOfferLoggermeta(snapshot),
      })
      addToMap(self.offers, snapshot)
    },
    /** To be called before the offers are added that refer to the data. */
    setExternalData({ companies, departments, locations, membershipTypes = [] }: ExternalData): void {
      const { officeLocationStore, membershipStore, companyStore, departmentStore } = self.rootStore
      officeLocationStore.addOfficeLocations(locations)
      membershipStore.addMembershipTypes(membershipTypes)
      companyStore.addCompanies(companies, DETAIL_CONTEXT)
      departmentStore.addDepartments(departments)
    },
    setViewabilityModule(listKey: string, context: string) {
      self.viewabilityModules.set(moduleKeyOf(listKey), { context, isViewable: true })
    },
    setViewableHomeFeedOffers(keys: readonly string[]) {
      // MobX-state-tree accepts identifiers where references are stored, which the type of replace
      // doesn't express; hence the cast.
      self.homeFeedReferences.replace(keys as unknown as Offer[])
    },
    setOfferFeedModuleIsViewable(isViewable: boolean) {
      self.offerFeedModuleIsViewable = isViewable
    },
    recordHomeFeedImpressions() {
      if (!self.offerFeedModuleIsViewable) return
      const context = buildContext("hm_tb", "hm_fd", "offr_crsl")
      self.viewableHomeFeedOffers.forEach((offer) => offer.recordImpression({ element: "crd", context }))
    },
  }))
  .actions((self) => ({
    /** With `reset`, the feed then holds only what these offers bring. */
    addOffers(snapshots: readonly OfferSnapshot[], context: string, reset = false): void {
      // This has to come before the adding, or the new offers would lose their places too. The
      // offers stay in the map, so the saved and owner lists keep them.
      if (reset) self.offerList.forEach((offer) => offer.leaveFeed())
      snapshots.forEach((snapshot) => self.addOffer(snapshot, context))
    },
  }))
  .actions((self) => {
    type Reply = ExternalData & { kind: "ok"; offers: OfferSnapshot[] }

    const takeOffers = (reply: Reply, context: string, reset = false) => {
      self.setExternalData(reply)
      self.addOffers(reply.offers, context, reset)
    }
    const getUserCoordinates = () => {
      const { coordinates } = self.rootStore.userLocation
      return coordinates ? { latitude: coordinates.latitude, longitude: coordinates.longitude } : undefined
    }

    // These variables belong to one store instance and stay outside its snapshot. They link
    // getOffersByFilter, which may be called during a load, with the load that is running.
    let isRefreshRequested = false
    let feedLoad: Promise<RequestOutcome | undefined> = Promise.resolve(undefined)
    let shownFilter: unknown

    // Each round fetches one page. A refresh that arrives during the request makes its reply be
    // ignored and the loop run again: while the page at offset 10 is on its way, a new filter with
    // refresh leads to a second request from the start, with that filter.
    const loadFeedPage = asyncAction(self, function* (context: string): Flow<RequestOutcome> {
      let outcome: RequestOutcome
      do {
        if (isRefreshRequested) self.reread()
        // Cleared before the request, so that a flag seen afterwards can only come from a call
        // made meanwhile.
        isRefreshRequested = false
        const { currentOffset: offset, offsetIncrement: limit, filter } = self
        const filterState = getSnapshot(filter)
        const request = getOffersByFilter({ filter: filter.filterDto, offset, limit, ...filter.sortingDto })
        outcome = yield* runRequest(self, "getOffersByFilter", request, (reply) => {
          // What comes then suits an older filter.
          if (isRefreshRequested) return
          // flipPage may move the store's offset, so the reset below goes by the offset read
          // before the request: only a page at 0 clears the feed.
          self.flipPage(reply.receivedCount, limit)
          takeOffers(reply, context, offset === 0)
          shownFilter = filterState
        })
      } while (isRefreshRequested)
      // Offers that suit an older filter would pass for those that were asked for.
      if (outcome === "error" && shownFilter !== getSnapshot(self.filter)) self.addOffers([], context, true)
      return outcome
    })

    return {
      /** Loads the next page of the feed, or starts it over. */
      async getOffersByFilter(
        context = DETAIL_CONTEXT,
        refresh = false,
      ): Promise<RequestOutcome | undefined> {
        // Set even while a load runs, which then picks it up; the caller gets that load's promise
        // and so the outcome of its last round. Without refresh, a call on the last page sends
        // nothing.
        if (refresh) isRefreshRequested = true
        if (self.getOffersByFilterStatus !== "pending") {
          if (!refresh && self.onLastPage) return undefined
          feedLoad = loadFeedPage(context)
        }
        return feedLoad
      },
      getOffersByCompany: asyncAction(self, (companyKey: string) => {
        const request = getCompanyOffers({
          ownerKey: companyKey,
          coordinates: getUserCoordinates(),
          ...OWNER_PAGE,
        })
        return runRequest(self, "getOffersByCompany", request, (reply) =>
          takeOffers(reply, buildContext("comp", "detl")),
        )
      }),
      getOffersByDepartment: asyncAction(self, (departmentKey: string) => {
        const request = getDepartmentOffers({
          ownerKey: departmentKey,
          coordinates: getUserCoordinates(),
          ...OWNER_PAGE,
        })
        return runRequest(self, "getOffersByDepartment", request, (reply) =>
          takeOffers(reply, buildContext("dpmt", "detl")),
        )
      }),
      getSavedOffers: asyncAction(self, () =>
        runRequest(self, "getSavedOffers", getSavedOffers, (reply) =>
          takeOffers(reply, buildContext("dpmt", "detl")),
        ),
      ),
      getOffer: asyncAction(self, (offerKey: string) =>
        runRequest(self, "getOffer", getOffer(offerKey), ({ offer, ...reply }) => {
          // The owner goes in first here too. An "ok" outcome doesn't prove that the offer is
          // held, as addOffer may have dropped it.
          self.setExternalData(reply)
          self.addOffer(offer, DETAIL_CONTEXT)
        }),
      ),
    }
  })
