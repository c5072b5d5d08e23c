import { types } from "mobx-state-tree"

import { isNotNull } from "@/utils/isNotNull"

import { openReference } from "../helpers/openReference"
import { type Company, CompanyModel } from "./CompanyModel"

/** The companies of one list that are on screen, so that a return to the list can record them again. */
export const CompanyViewabilityModule = types
  .model("CompanyViewabilityModule", {
    context: types.string,
    /** The list itself is on screen. */
    isViewable: false,
    references: types.array(openReference(CompanyModel)),
  })
  .views((self) => ({
    get viewableItems(): Company[] {
      return self.references.filter(isNotNull)
    },
  }))
  .actions((self) => ({
    setIsViewable(isViewable: boolean) {
      self.isViewable = isViewable
    },
    setViewableCompanies(keys: readonly string[]) {
      self.references.replace(keys as unknown as Company[])
    },
    recordImpressions() {
      if (!self.isViewable) return
      self.viewableItems.forEach((company) =>
        company.recordImpression({ element: "crd", context: self.context }),
      )
    },
  }))
