/*
 * Makes the offer components with placeholderComponent, each from the name it is exported under.
 */
import { placeholderComponent } from "@/placeholder/placeholder"

// offers
export const OfferCard = placeholderComponent("OfferCard")
export const OfferCardActionMenuButton = placeholderComponent("OfferCardActionMenuButton")
export const OfferFeedCard = placeholderComponent("OfferFeedCard")
