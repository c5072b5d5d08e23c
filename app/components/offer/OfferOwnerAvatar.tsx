/*
 * Shows the owner's logo at the size the card asks for, with the fallback passed along for an
 * owner without a logo.
 */
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import type { Offer } from "@/models/offer/OfferModel"

/** Who gives the discount, on the offer's cards. */
export const OfferOwnerAvatar = observer(({ offer, size }: { offer: Offer; size: number }) => {
  const { logo, avatarFallback } = offer.ownerAvatar
  return <Avatar size={size} source={logo?.get("md")} fallback={avatarFallback} recyclingKey={offer.key} />
})
