/*
 * Frames the ordinary company card with the promotion header and footer, and gives it a press that
 * opens the company's profile.
 */
import { observer } from "mobx-react-lite"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { CompanyCard } from "./CompanyCard"
import { CompanyPromotionFooter } from "./CompanyPromotionFooter"
import { CompanyPromotionHeader } from "./CompanyPromotionHeader"

/** A company that has paid for its place in the home feed. */
export const CompanyBoosterCard = observer(({ company }: { company: CompanyWithProfile }) => {
  const push = usePush()
  // Read above the provider inside CompanyCard, so it lacks the context that the card adds.
  const context = useRecordContext()
  const open = () => {
    // Navigation goes first and the record isn't awaited.
    push("companyProfile", { companyKey: company.key })
    void company.record({ element: "crd", action: "opn", context })
  }

  return (
    <>
      <CompanyPromotionHeader />
      <CompanyCard company={company} removeSeparator onPress={open} />
      <CompanyPromotionFooter />
    </>
  )
})
