/*
 * Feeds four sample offers to the feed module, to full cards and to feed cards on one scrolling
 * screen. The samples differ in length of text, saved state and labels, so the layouts can be
 * compared side by side.
 */
import { OfferCard, OfferFeedCard, Screen } from "@/components/ComponentsIndex"
import { OfferFeedModule } from "@/modules/ModulesIndex"
import { sampleOffer } from "../samples/offers"

const offers = [
  sampleOffer("Refill for free, all day", "Ångan", 0, { distanceOrExpiredLabel: "< 2km" }),
  sampleOffer(
    "A bunk, a blanket and breakfast above the Arctic Circle for everyone who brings a friend or two along",
    "The Association of Independent Northern Shipping Companies and Harbours",
    2,
    { isSaved: true },
  ),
  sampleOffer("Two loaves of rye for the price of one, fresh from the oven", "Sisu", 1, {
    endingSoonLabel: "Ending in less than 1 hour!",
    distanceOrExpiredLabel: "< 1km",
  }),
  sampleOffer("Bring a friend", "Spexet", 9, { distanceOrExpiredLabel: "Expired" }),
]

/**
 * The index test leaves out the first separator, so four offers get three. Both lists can use the
 * same offer keys because React compares keys only within one array.
 */
export const Offers = () => (
  <Screen preset="scroll">
    <OfferFeedModule offers={offers} />
    {offers.map((offer, index) => (
      <OfferCard key={offer.key} offer={offer} showSeparator={index > 0} />
    ))}
    {offers.slice(0, 2).map((offer) => (
      <OfferFeedCard key={offer.key} offer={offer} />
    ))}
  </Screen>
)
