/*
 * Picks the list of further offers that fits the kind of owner, a company or a department, and
 * gives both the same title. The offer is passed as the recorder.
 */
import { observer } from "mobx-react-lite"
import type { Offer } from "@/models/ModelsIndex"
import { CompanyOffersSection } from "../CompanyOffersSection"
import { DepartmentDetailOffersSection } from "../DepartmentDetailOffersSection"

/** What else the offer's owner has. */
export const MoreOffersSection = observer(({ offer }: { offer: Offer }) => {
  const { owner, ownerName } = offer
  // `as const` keeps the translation key a literal type instead of widening it to string.
  const common = {
    recorder: offer,
    titleTx: "offers.section-title.more-offers-from-owner",
    titleTxOptions: { ownerName },
  } as const
  return owner.type === "company" ? (
    <CompanyOffersSection company={owner.company} {...common} />
  ) : (
    <DepartmentDetailOffersSection department={owner.department} {...common} />
  )
})
