/*
 * Builds the viewability model for offers and exposes its setViewableItems as setViewableOffers.
 */
import { createViewabilityModule } from "../helpers/createViewabilityModule"
import { OfferModel } from "./OfferModel"

export const OfferViewabilityModule = createViewabilityModule("OfferViewabilityModule", OfferModel).actions(
  (self) => ({
    setViewableOffers: self.setViewableItems,
  }),
)
