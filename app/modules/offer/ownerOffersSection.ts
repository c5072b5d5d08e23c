import type { Offer } from "@/models/ModelsIndex"
import type { OffersSectionProps } from "./OffersSection"

/** What the sections of an owner's offers have in common. */
export type OwnerOffersSectionProps = Pick<OffersSectionProps, "titleTx" | "titleTxOptions"> & {
  /** Whom the press of "View all" is recorded for. The owner, unless it is an offer of theirs. */
  recorder?: Pick<Offer, "record">
}

export const AVAILABLE_OFFERS = "career.company-profile.section-title.available-offers"
