/*
 * Chooses the button stack that fits the offer: consumable first, then online with or without a
 * code. Other offers render nothing, and the remaining props pass through unchanged.
 */
import { observer } from "mobx-react-lite"
import type { ButtonStackProps } from "@/components/button/ButtonStack"
import { isConsumableOffer, isOnlineOffer, type Offer } from "@/models/ModelsIndex"
import { ConsumableOfferButtonStack } from "./ConsumableOfferButtonStack"
import { OnlineOfferButtonStack } from "./OnlineOfferButtonStack"
import { OnlineOfferWithCodeButtonStack } from "./OnlineOfferWithCodeButtonStack"

export type OfferButtonStackProps<Type extends Offer = Offer> = Omit<ButtonStackProps, "children"> & {
  offer: Type
}

/** The one way to use the offer. Nothing until its details are there. */
export const OfferButtonStack = observer(({ offer, ...rest }: OfferButtonStackProps) => {
  if (isConsumableOffer(offer)) return <ConsumableOfferButtonStack offer={offer} {...rest} />
  // Narrows the type, so this must come before the details are read below.
  if (!isOnlineOffer(offer)) return null
  // Both stacks take the same props, so one element serves for either.
  const Stack = offer.details.consumeMethod.hasCode ? OnlineOfferWithCodeButtonStack : OnlineOfferButtonStack
  return <Stack offer={offer} {...rest} />
})
