/*
 * Keeps the companies that the app has loaded and the lists drawn from them. The loaders hand
 * their replies to the shared actions that add companies and offices, and the search result is
 * held as keys that the views look up again. A company is therefore one live object wherever it
 * shows, and a newer record reaches every list. The store also remembers the answer for each
 * scanned QR code and a follow count, which the companies adjust themselves when the user presses
 * follow.
 */
import { types } from "mobx-state-tree"

import { getCompaniesByKeys } from "@/services/api/company/getCompaniesByKeys"
import { getCompany } from "@/services/api/company/getCompany"
import { getCompanyFollowCount } from "@/services/api/company/getCompanyFollowCount"
import { getCompanyQr } from "@/services/api/company/getCompanyQr"
import { getFollowedCompanies } from "@/services/api/company/getFollowedCompanies"
import { registerCompanyQrScan } from "@/services/api/company/registerCompanyQrScan"
import { searchCompanies } from "@/services/api/company/searchCompanies"
import { isNotNull } from "@/utils/isNotNull"
import { buildContext } from "@/utils/records/buildContext"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createSearch } from "../helpers/createSearch"
import { isAccepted } from "../helpers/isAccepted"
import { openReference } from "../helpers/openReference"
import { runCountRequest } from "../helpers/runCountRequest"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { CompanyFeedModel } from "./CompanyFeedModel"
import { type Company, CompanyModel, type CompanySnapshot } from "./CompanyModel"
import { CompanyViewabilityModule } from "./CompanyViewabilityModule"
import type { OfficeLocationSnapshot } from "./OfficeLocationModel"
import type { OfficePlace } from "./OfficeLocationStoreModel"

/**
 * Handed on with the companies that a search brings in.
 */
const SEARCH_CONTEXT = "cr_srch"

/**
 * Setting, reading and clearing a module all go through this, so they agree on the key: `feed`
 * becomes `company-viewability-module_feed`.
 */
const moduleKeyOf = (listKey: string) => `company-viewability-module_${listKey}`

/** An office on the map, with the company that can be visited there. */
export type CompanyMapLocation = OfficePlace & { company: Company }

/** Every company that the app has come across. Other models refer to them by key. */
export const CompanyStoreModel = CompanyFeedModel.named("CompanyStore")
  .props({
    /** Whether a company's QR code still counts. */
    companyQrs: types.map(types.union(types.boolean, types.literal("error"))),
    /** None until it has been loaded. */
    followCount: types.maybe(types.number),
    /** Whose profile the map shows. */
    selectedCompany: openReference(CompanyModel),
    searchResultKeys: types.array(types.string),
    viewabilityModules: types.map(CompanyViewabilityModule),
    shouldHideConnectTooltip: true,
  })
  .volatile(status("getCompany"))
  .volatile(status("searchCompanies"))
  .volatile(status("getCompaniesByKeys"))
  .volatile(status("getFollowedCompanies"))
  .volatile(status("getCompanyFollowCount"))
  .volatile(status("getCompanyQr"))
  .views((self) => ({
    // Takes a missing key as well, so callers can pass an optional one unchecked.
    companyByKey(key?: string): Company | undefined {
      return key ? self.companyMap.get(key) : undefined
    },
    /** In the store's order, not in that of the keys. */
    companiesByKeys(keys: readonly string[]): Company[] {
      // Keys that the store doesn't hold are passed over, and a key that is given twice still
      // yields one company.
      return self.companies.filter(({ key }) => keys.includes(key))
    },
    get followedCompanies(): Company[] {
      return self.companies.filter(({ following }) => following)
    },
    get searchResult(): Company[] {
      // Keeps the order of the reply, unlike `companiesByKeys`. A key without a company in the
      // store is left out.
      return self.searchResultKeys.map((key) => self.companyMap.get(key)).filter(isNotNull)
    },
    companyQrIsActive(companyQrKey?: string): boolean | "error" | undefined {
      // Undefined means that no answer is stored for the code, false that it no longer counts, and
      // `error` that it couldn't be checked.
      return companyQrKey ? self.companyQrs.get(companyQrKey) : undefined
    },
    get filteredLocations(): CompanyMapLocation[] {
      const { officeLocationStore } = self.rootStore
      // One entry for each office and not for each company: a company with three offices appears
      // three times, one without offices not at all.
      return self.feedCompanies.flatMap((company) =>
        officeLocationStore.placesOf(company.profile?.locations).map((place) => ({ ...place, company })),
      )
    },
    viewabilityModuleByKey(listKey: string) {
      return self.viewabilityModules.get(moduleKeyOf(listKey))
    },
  }))
  .actions((self) => ({
    updateFollowCount(change: number) {
      // A count that hasn't been loaded stays undefined, since adding to it would give NaN. The
      // change is not lost for good: the count comes from the server later.
      if (self.followCount !== undefined) self.followCount += change
    },
    setSelectedCompany(company?: Company) {
      self.selectedCompany = company
    },
    setSearchResult(snapshots: readonly CompanySnapshot[]) {
      // Both steps run in one action, so no observer sees the new keys before their companies are
      // there.
      self.addCompanies(snapshots, SEARCH_CONTEXT)
      self.searchResultKeys.replace(snapshots.map(({ key }) => key))
    },
    clearSearchResult() {
      // Empties the list only; the companies that were found stay in the store.
      self.searchResultKeys.clear()
    },
    setShouldHideConnectTooltip(shouldHide: boolean) {
      self.shouldHideConnectTooltip = shouldHide
    },
    hideConnectTooltip() {
      self.shouldHideConnectTooltip = true
    },
    addOfficeLocations(snapshots: OfficeLocationSnapshot[]): void {
      self.rootStore.officeLocationStore.addOfficeLocations(snapshots)
    },
    setViewabilityModule(listKey: string, context: string) {
      self.viewabilityModules.set(moduleKeyOf(listKey), { context, isViewable: true })
    },
    clearViewabilityModule(listKey: string) {
      self.viewabilityModules.delete(moduleKeyOf(listKey))
    },
  }))
  .actions((self) => ({
    getCompany: asyncAction(
      self,
      (
        keys: { companyKey: string; companyProfileKey?: string },
        context: string = buildContext("comp", "detl"),
      ) =>
        runRequest(self, "getCompany", getCompany(keys), ({ company, officeLocations }) =>
          self.takeCompanies({ companies: [company], officeLocations }, context),
        ),
    ),
    getCompaniesByKeys: asyncAction(self, (keys: string[], context: string) =>
      runRequest(self, "getCompaniesByKeys", getCompaniesByKeys(keys), (reply) =>
        self.takeCompanies(reply, context),
      ),
    ),
    getFollowedCompanies: asyncAction(self, (context: string = "flwng") =>
      runRequest(self, "getFollowedCompanies", getFollowedCompanies, (reply) =>
        self.takeCompanies(reply, context),
      ),
    ),
    getFollowCount: asyncAction(self, () =>
      runCountRequest(self, "getCompanyFollowCount", getCompanyFollowCount, ({ count }) => {
        // Replaces the number outright, along with the changes that presses have made to it.
        self.followCount = count
      }),
    ),
    search: createSearch(self, "searchCompanies", searchCompanies, ({ companies, officeLocations }) => {
      // The offices go in before the companies that refer to them, so the companies' views find
      // them at once.
      self.addOfficeLocations(officeLocations)
      self.setSearchResult(companies)
    }),
    /** Asks whether a scanned code still counts, and if so has the scan counted. */
    getCompanyQr: asyncAction(self, function* (companyKey: string, companyQrKey: string): Flow {
      // The same pair is used for the check and for registering the scan, so both concern the same
      // code.
      const keys = { companyKey, companyQrKey }
      // `yield*` runs the request as part of this flow and hands back its outcome, which is needed
      // below because a failure doesn't reach the callback.
      const outcome = yield* runRequest(self, "getCompanyQr", getCompanyQr(keys), ({ companyQr }) => {
        // Stored under the code alone, without the company's key, which is also how
        // `companyQrIsActive` looks it up.
        self.companyQrs.set(companyQrKey, companyQr.isActive)
        // Not awaited: the answer shows without waiting for the scan to be registered. Each
        // successful check of an active code registers one more.
        if (companyQr.isActive) void isAccepted(self.env, registerCompanyQrScan(keys))
      })
      // A code that has counted goes on counting when it can't be checked again.
      if (outcome === "error" && self.companyQrs.get(companyQrKey) !== true) {
        // Replaces a missing answer and also an earlier false; only true is spared. A code that
        // was inactive and then fails its next check reads `error`.
        self.companyQrs.set(companyQrKey, "error")
      }
    }),
  }))
