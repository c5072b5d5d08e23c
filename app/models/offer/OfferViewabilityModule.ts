import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { openReference } from "../helpers/openReference"
import { type Offer, OfferModel } from "./OfferModel"

/** The offers of one list that are on screen, so that a return to the list can record them again. */
export const OfferViewabilityModule = types
  .model("OfferViewabilityModule", {
    context: types.string,
    /** The list itself is on screen. */
    isViewable: false,
    references: types.array(openReference(OfferModel)),
  })
  .views((self) => ({
    get viewableItems(): Offer[] {
      return self.references.filter(isNotNull)
    },
  }))
  .actions((self) => ({
    setIsViewable(isViewable: boolean) {
      self.isViewable = isViewable
    },
    setViewableOffers(keys: readonly string[]) {
      self.references.replace(keys as unknown as Offer[])
    },
    recordImpressions() {
      if (!self.isViewable) return
      self.viewableItems.forEach((offer) => offer.recordImpression({ element: "crd", context: self.context }))
    },
  }))
