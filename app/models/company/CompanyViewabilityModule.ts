/*
 * Binds the shared viewability helper to companies and offers its setter as
 * `setViewableCompanies`.
 */
import { createViewabilityModule } from "../helpers/createViewabilityModule"
import { CompanyModel } from "./CompanyModel"

export const CompanyViewabilityModule = createViewabilityModule(
  "CompanyViewabilityModule",
  CompanyModel,
).actions((self) => ({
  setViewableCompanies: self.setViewableItems,
}))
