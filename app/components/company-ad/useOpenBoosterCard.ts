import type { CompanyAd } from "@/models/company-ad/CompanyAdModel"
import { buildContext } from "@/utils/records/buildContext"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useOpenCompanyAd } from "./useOpenCompanyAd"

/** The same for an ad that stands among the rows of another list. */
export const useOpenBoosterCard = (companyAd: CompanyAd) =>
  useOpenCompanyAd(companyAd, { target: "bst_url", context: useRecordContext(buildContext("bst", "crd")) })
