import { isCompany } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

import { useBoostedListRecorder } from "./useBoostedListRecorder"

/** Records the companies and company ads of a list when they come into view, and at each return to them. */
export const useCompanyListRecorder = (
  contextPart?: string,
  moduleKey?: string,
  focusConditions?: unknown[],
) => {
  const { recorder, viewabilityModule, boosterViewabilityModule } = useBoostedListRecorder({
    store: useStores().companyStore,
    isItem: isCompany,
    setViewable: (module, keys) => module.setViewableCompanies(keys),
    keyPrefix: "company_viewability",
    contextPart,
    moduleKey,
    focusConditions,
  })
  return {
    companyListRecorder: recorder,
    companyViewabilityModule: viewabilityModule,
    boosterViewabilityModule,
  }
}
