/*
 * Opens a menu of the offer's actions; both hooks run on every render, and the press only calls
 * the handler that useMenu returned.
 */
import { observer } from "mobx-react-lite"
import { IconButton } from "@/components/button/IconButton"
import { useMenu } from "@/components/menu/useMenu"
import type { Offer } from "@/models/offer/OfferModel"
import { useOfferActions } from "./useOfferActions"

export const OfferCardActionMenuButton = observer(({ offer }: { offer: Offer }) => (
  <IconButton name="ellipsis-vertical" onPress={useMenu({ items: useOfferActions(offer) })} />
))
