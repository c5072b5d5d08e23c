/*
 * Tracks which ads of a list are in view, under an ad-specific name for the setter.
 */
import { createViewabilityModule } from "../helpers/createViewabilityModule"
import { CompanyAdModel } from "./CompanyAdModel"

export const CompanyAdViewabilityModule = createViewabilityModule(
  "CompanyAdViewabilityModule",
  CompanyAdModel,
).actions((self) => ({
  setViewableCompanyAds: self.setViewableItems,
}))
