/*
 * Builds the handler that opens the partner's form, with the campaign in its address, and records
 * the press on the partner's company.
 */
import { useCompany } from "@/hooks/data/DataHooksIndex"
import { useLinker } from "@/hooks/HooksIndex"
import { isSecondPress } from "@/platform/doublePress/isSecondPress"
import { CompanyKey } from "@/theme/wellKnownKeys"
import { logger } from "@/utils/logger/LoggerIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** Gives what leads to the form with which the finder takes part in the partner's giveaway. */
export const useOpenGiveaway = () => {
  const { company } = useCompany(CompanyKey.Quovista)
  const context = useRecordContext()
  const { url, campaign } = __ENV__.HUNT_GIVEAWAY
  const openForm = useLinker(`${url}?utm_source=partnership&utm_medium=referral&utm_content=${campaign}`)

  return () => {
    // Checked before anything else, so a repeated press neither records nor opens.
    if (isSecondPress()) return
    // Only the record needs the company. The form opens without it too.
    if (company) {
      const entities = { rootCompanyKeys: [company.key], companyProfileKey: company.profile?.key }
      void logger.record({ action: "opn", element: "btn", target: "egg_qv", entities, context }, true)
    }
    void openForm()
  }
}
