/*
 * Holds the feed's filter and derives from it the request's data, the labels of the summary and
 * the rule for the campaign offer. The fields are compared with a neutral state, in which all
 * locations and all categories are selected and the newest come first. setFilter replaces the
 * whole selection, while setCategories only adds to it.
 */
import { type Instance, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import type { OfferFilterDto, OfferSortingDto } from "@/services/api/offer/getOffersByFilter"
import { OFFER_LOCATION_TYPES, type OfferLocationType } from "@/services/api/offer/offerLocationTypes"
import { getTrueKeys } from "@/utils/getTrueKeys"
import { logger } from "@/utils/logger/LoggerIndex"

import { withRootStore } from "../helpers/withRootStore"
import { type OfferCategory, OfferCategoryModel } from "./OfferCategoryModel"
import { OFFER_SORT_TYPES, offerSortings, type OfferSortType } from "./offerSortTypes"

export const OfferLocationTypeModel = types.enumeration("OfferLocationType", [...OFFER_LOCATION_TYPES])
export const OfferSortTypeModel = types.enumeration("OfferSortType", [...OFFER_SORT_TYPES])

/** What the form of the filter holds. */
export type OffersFilterForm = {
  locationType: OfferLocationType
  /**
   * A key set to false counts like a missing one, as setFilter keeps only the true ones.
   */
  offerCategoryKeys: Record<string, boolean>
  sortType: OfferSortType
}

/** Which offers the feed shows, and in which order. */
export const OffersFilterModel = types
  .model("OfferFilter", {
    locationType: types.optional(OfferLocationTypeModel, "all"),
    /** The selected categories. One that leaves the catalogue leaves the selection. */
    offerCategories: types.map(types.safeReference(OfferCategoryModel, { acceptsUndefined: false })),
    sortType: types.optional(OfferSortTypeModel, "time-new"),
  })
  .extend(withRootStore)
  .views((self) => ({
    get offerCategoryList(): OfferCategory[] {
      return [...self.offerCategories.values()]
    },
    // The categories go out as the map's keys, so no reference has to be resolved for them.
    get filterDto(): OfferFilterDto {
      const { coordinates } = self.rootStore.userLocation
      return {
        locationType: self.locationType,
        offerCategoryKeys: [...self.offerCategories.keys()].map(String),
        userLocation: coordinates && { latitude: coordinates.latitude, longitude: coordinates.longitude },
      }
    },
    get sortingDto(): OfferSortingDto {
      return offerSortings[self.sortType]
    },
    get selectedLocationType(): boolean {
      return self.locationType !== "all"
    },
    get offerCategoryCount(): number {
      return self.offerCategories.size
    },
    // Goes by the size of the catalogue: of three categories, one selected gives true and three
    // give false. An empty catalogue compares 0 with 0 and gives false.
    get selectedOfferCategories(): boolean {
      return self.offerCategories.size < self.rootStore.offerCategoryStore.offerCategoryCount
    },
    get selectedSortType(): boolean {
      return self.sortType !== "time-new"
    },
    /** The festival partner's campaign offer shows only to those who look for nothing else. */
    get canShowPlgOffer(): boolean {
      // The campaign category must stand alone: together with "food" there are two keys, and the
      // offer stays hidden.
      const keys = [...self.offerCategories.keys()]
      return __FLAGS__.PLG_OFFER && keys.length === 1 && keys[0] === __ENV__.PLG_OFFER_CATEGORY_KEY
    },
  }))
  .views((self) => ({
    get hasSelections(): boolean {
      return self.selectedLocationType || self.selectedOfferCategories || self.selectedSortType
    },
    /** Tells what the filter is set to. The order always shows. */
    get dirtyFieldLabels(): string[] {
      const { locationType, offerCategoryCount: count, sortType } = self
      return [
        ...(locationType === "all"
          ? []
          : [translate(`offers.filter.summary.selected-type:label.${locationType}`)]),
        ...(self.selectedOfferCategories
          ? [translate("offers.filter.summary.category-count:label", { count })]
          : []),
        translate(`offers.filter.summary.sorted-by:label.${sortType}`),
      ]
    },
  }))
  .actions((self) => ({
    setFilter({ locationType, offerCategoryKeys, sortType }: OffersFilterForm) {
      const categories = getTrueKeys(offerCategoryKeys)
      void logger.record({
        element: "btn_sbmt",
        action: "opn",
        context: "offr_fltr",
        metadata: { location_type: locationType, categories, sort_type: sortType },
      })
      // A feed request already on its way was built from the old values; its reply is discarded
      // only if getOffersByFilter is called with refresh.
      self.locationType = locationType
      // Each key serves both as the entry's key and as the identifier of its reference: { food:
      // true, travel: false } becomes { food: "food" }. Categories selected before and not listed
      // now drop out.
      self.offerCategories.replace(Object.fromEntries(categories.map((key) => [key, key])))
      self.sortType = sortType
    },
    // Removes nothing, and a key that is already selected stays a single entry.
    setCategories(categories: readonly { key: string }[]) {
      categories.forEach(({ key }) => self.offerCategories.set(key, key))
    },
  }))

export interface OffersFilter extends Instance<typeof OffersFilterModel> {}
