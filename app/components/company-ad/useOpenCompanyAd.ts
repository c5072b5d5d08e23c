import { useLinker } from "@/hooks/linking/useLinker"
import type { CompanyAd } from "@/models/company-ad/CompanyAdModel"
import { isSecondPress } from "@/platform/doublePress/isSecondPress"
import type { RecordParams } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"

/** Gives what a press on an ad does: it opens the ad's link, or else the company. */
export const useOpenCompanyAd = (companyAd: CompanyAd, record: RecordParams) => {
  const { company, redirectUrl } = companyAd
  const openLink = useLinker(redirectUrl ?? undefined)
  const push = usePush()

  return () => {
    const press = { element: "crd", action: "opn", ...record }
    if (!redirectUrl) {
      void companyAd.record(press)
      push("companyProfile", { companyKey: company.key })
      return
    }
    if (isSecondPress()) return

    void companyAd.record(press, true)
    void openLink()
  }
}
