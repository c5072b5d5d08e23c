/*
 * Drops the offer on screen from an owner's offers and shows the first few of the rest as cards.
 * The owner's section supplies both the offers and the handler for seeing them all.
 */
import { observer } from "mobx-react-lite"
import { DetailGroup } from "@/components/ComponentsIndex"
import type { DetailGroupProps } from "@/components/detail-group/DetailGroup"
import type { Offer } from "@/models/ModelsIndex"
import { OfferSectionCard } from "./OfferSectionCard"
import { useScreenOffer } from "./ScreenOfferContext"

const MAX_COUNT = 3

export type OffersSectionProps = Omit<DetailGroupProps, "children" | "RightElement" | "recordContext"> & {
  offers: readonly Offer[]
  onViewAllPress: () => void
}

/** The first of some offers, besides the one that the screen is about. */
export const OffersSection = observer(({ offers, onViewAllPress, ...rest }: OffersSectionProps) => {
  // Undefined outside an offer screen; it then equals no key and every offer stays.
  const { key: screenOfferKey } = useScreenOffer()
  // Filtering comes before counting and slicing. Four offers with the screen's own among them
  // leave three, which all fit, so no button shows.
  const others = offers.filter(({ key }) => key !== screenOfferKey)
  return (
    <DetailGroup
      RightElement={others.length > MAX_COUNT && <DetailGroup.ViewAll onPress={onViewAllPress} />}
      paddingTop="containerPaddingMd"
      recordContext={["offrs", "sctn"]}
      {...rest}
    >
      {others.slice(0, MAX_COUNT).map((offer) => (
        <OfferSectionCard key={offer.key} offer={offer} />
      ))}
    </DetailGroup>
  )
})
