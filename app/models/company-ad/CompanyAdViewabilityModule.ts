import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { openReference } from "../helpers/openReference"
import { type CompanyAd, CompanyAdModel } from "./CompanyAdModel"

/** The ads of one list that are on screen, so that a return to the list can record them again. */
export const CompanyAdViewabilityModule = types
  .model("CompanyAdViewabilityModule", {
    context: types.string,
    /** The list itself is on screen. */
    isViewable: false,
    references: types.array(openReference(CompanyAdModel)),
  })
  .views((self) => ({
    get viewableItems(): CompanyAd[] {
      return self.references.filter(isNotNull)
    },
  }))
  .actions((self) => ({
    setIsViewable(isViewable: boolean) {
      self.isViewable = isViewable
    },
    setViewableCompanyAds(keys: readonly string[]) {
      self.references.replace(keys as unknown as CompanyAd[])
    },
    recordImpressions() {
      if (!self.isViewable) return
      self.viewableItems.forEach((ad) => ad.recordImpression({ element: "crd", context: self.context }))
    },
  }))
