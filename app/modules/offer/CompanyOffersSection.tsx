/*
 * Gets a company's offers by its key and gives them to the shared section, along with a handler
 * that opens the full list and records the press. Remaining props are spread last, so they win
 * over those set here.
 */
import { observer } from "mobx-react-lite"
import { useCompanyOffers } from "@/hooks/data/DataHooksIndex"
import type { Company } from "@/models/ModelsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { OffersSection } from "./OffersSection"
import { AVAILABLE_OFFERS, type OwnerOffersSectionProps } from "./ownerOffersSection"

type CompanyOffersSectionProps = OwnerOffersSectionProps & { company: Company }

/**
 * The press is recorded on the company unless the caller passes another recorder, such as the
 * offer on screen.
 */
export const CompanyOffersSection = observer(
  ({ company, recorder = company, titleTx = AVAILABLE_OFFERS, ...rest }: CompanyOffersSectionProps) => {
    const { key: companyKey, name: companyName } = company
    const { companyOffers } = useCompanyOffers(companyKey)
    const push = usePush()
    const context = useRecordContext()

    const viewAll = () => {
      push("companyOffers", { companyKey, companyName, recordContext: "comp" })
      // Counts the whole list, not the cards on show: five offers give 5 though at most three
      // cards appear.
      const metadata = { offer_count: companyOffers.length }
      void recorder.record({ element: "sctn", action: "opn", target: "offrs", metadata, context })
    }
    return <OffersSection offers={companyOffers} onViewAllPress={viewAll} titleTx={titleTx} {...rest} />
  },
)
