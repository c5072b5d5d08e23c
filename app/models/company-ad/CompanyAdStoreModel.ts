/*
 * Collects ads by key in one map, whatever screen asked for them, and serves them back as shuffled
 * lists by placement. A load runs through runRequest, which hands the reply to addCompanyAds or
 * addCompanyAd; these record the load and then write to the map. companyAdList sets the order, and
 * the placement lists filter its result. Beside the ads, the store keeps a viewability module for
 * each list that sets one up.
 */
import { types } from "mobx-state-tree"

import type { CompanyAdPlacement } from "@/services/api/company-ad/companyAdPlacements"
import { getCompanyAd } from "@/services/api/company-ad/getCompanyAd"
import { getCompanyAdsByPlacement } from "@/services/api/company-ad/getCompanyAdsByPlacement"
import { logger } from "@/utils/logger/LoggerIndex"
import { shuffle } from "@/utils/shuffle"

import { addToMap } from "../helpers/addToMap"
import { asyncAction } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { type CompanyAd, CompanyAdModel, type CompanyAdSnapshot } from "./CompanyAdModel"
import { CompanyAdViewabilityModule } from "./CompanyAdViewabilityModule"
import { getCompanyAdLoggermeta } from "./getCompanyAdLoggermeta"

const LONGEST_CAROUSEL = 20

/**
 * For example, "jobs" becomes "booster-viewability-module_jobs". Setting, reading and clearing
 * must all go through this to meet the same entry.
 */
const moduleKeyOf = (listKey: string) => `booster-viewability-module_${listKey}`

/** Every ad that has come in since the sign-in. */
export const CompanyAdStoreModel = types
  .model("CompanyAdStore", {
    companyAds: types.map(CompanyAdModel),
    viewabilityModules: types.map(CompanyAdViewabilityModule),
  })
  .volatile(status("getCompanyAds"))
  .volatile(status("getCompanyAd"))
  .extend(withEnvironment)
  .views((self) => ({
    /** In a random order that lasts until another ad comes in, after those that always lead. */
    get companyAdList(): CompanyAd[] {
      // The order lasts because the computed value is cached, which holds only while something
      // observes it; an unobserved read may shuffle again. Placements aren't read here, so an ad
      // that moves to another list causes no new shuffle.
      const ads = shuffle([...self.companyAds.values()])
      const isPinned = ({ key }: CompanyAd) => __ENV__.PINNED_COMPANY_AD_KEYS.includes(key)
      // Filtering keeps the shuffled order within both parts, so several pinned ads are in random
      // order among themselves too.
      return [...ads.filter(isPinned), ...ads.filter((ad) => !isPinned(ad))]
    },
    get hasCompanyAds(): boolean {
      return self.companyAds.size > 0
    },
    companyAdByKey(key: string): CompanyAd | null {
      return self.companyAds.get(key) ?? null
    },
    viewabilityModuleByKey(listKey: string) {
      return self.viewabilityModules.get(moduleKeyOf(listKey))
    },
  }))
  .views((self) => {
    const placedIn = (wanted: CompanyAdPlacement) =>
      self.companyAdList.filter(({ placement }) => placement === wanted)
    return {
      get companyAdCarouselList(): CompanyAd[] {
        // The cut comes after the pinned ads were put first, so they are the last to fall out.
        return placedIn("carousel").slice(0, LONGEST_CAROUSEL)
      },
      /** The single ads between the rows of other lists. */
      get sneakyCompanyAdList(): CompanyAd[] {
        return placedIn("feed")
      },
      get ticketCompanyAdList(): CompanyAd[] {
        return placedIn("ticket")
      },
    }
  })
  .views((self) => ({
    get hasCarouselCompanyAds(): boolean {
      return self.companyAdCarouselList.length > 0
    },
    get hasSneakyCompanyAds(): boolean {
      return self.sneakyCompanyAdList.length > 0
    },
    get hasTicketCompanyAds(): boolean {
      return self.ticketCompanyAdList.length > 0
    },
  }))
  .actions((self) => ({
    /** The context is where in the app the ad has been asked for. */
    addCompanyAd(snapshot: CompanyAdSnapshot, context: string): void {
      // Recorded before the ad goes into the map; afterwards has() would be true for each ad and
      // no load would count as "initial".
      logger.recordLoad({
        action: self.companyAds.has(snapshot.key) ? "refresh" : "initial",
        element: "full",
        target: "bst",
        context,
        entities: { rootCompanyKeys: [snapshot.company.key], companyAdKey: snapshot.key },
        metadata: getCompanyAdLoggermeta(snapshot),
      })
      addToMap(self.companyAds, snapshot)
    },
    setViewabilityModule(listKey: string, context: string, isViewable = false) {
      // For a list that already has a module, this sets the new context and, without a third
      // argument, marks the list as off screen.
      self.viewabilityModules.set(moduleKeyOf(listKey), { context, isViewable })
    },
    clearViewabilityModule(listKey: string) {
      self.viewabilityModules.delete(moduleKeyOf(listKey))
    },
  }))
  .actions((self) => ({
    addCompanyAds(snapshots: CompanyAdSnapshot[], context: string): void {
      // Makes one record per ad. A key that occurs twice in a reply counts as "refresh" the second
      // time.
      snapshots.forEach((snapshot) => self.addCompanyAd(snapshot, context))
    },
  }))
  .actions((self) => ({
    getCompanyAds: asyncAction(self, (placement: CompanyAdPlacement, context: string) =>
      runRequest(self, "getCompanyAds", getCompanyAdsByPlacement(placement), ({ companyAds }) =>
        self.addCompanyAds(companyAds, context),
      ),
    ),
    getCompanyAd: asyncAction(self, (companyAdKey: string, placement: CompanyAdPlacement, context: string) =>
      runRequest(self, "getCompanyAd", getCompanyAd({ companyAdKey, placement }), ({ companyAd }) =>
        self.addCompanyAd(companyAd, context),
      ),
    ),
  }))
