/*
 * Draws an offer as a row with its owner's avatar, name and title, badges beneath, and buttons for
 * the menu and for saving. The ending-soon label decides the layout: with it, a clock row appears,
 * the title shrinks from two lines to one and the card takes the other minimum height, so these
 * three have to change together. Saving goes straight to the offer, and the observer redraws the
 * button when `isSaved` changes.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { ActionIcon } from "@/components/button/ActionIcon"
import { IconButton } from "@/components/button/IconButton"
import { BrovantaPixel } from "@/components/company-ad/partner/BrovantaPixel"
import { Icon } from "@/components/icon/Icon"
import { ListCard } from "@/components/list-card/ListCard"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import type { Offer } from "@/models/offer/OfferModel"
import { OfferBadges } from "./OfferBadges"
import { OfferCardActionMenuButton } from "./OfferCardActionMenuButton"
import { OFFER_CARD_HEIGHT, OFFER_CARD_WITH_ENDING_SOON_LABEL_HEIGHT } from "./offerCardLayout"
import { OfferOwnerAvatar } from "./OfferOwnerAvatar"

const LOGO_SIZE = 48

/**
 * The card makes its own label and content, so callers can't pass them. The remaining props are
 * spread after the card's own, so a caller's `minHeight`, for example, replaces the one chosen
 * here.
 */
export type OfferCardProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  offer: Offer
  showSeparator?: boolean
}

/** An offer in a vertical list. Its owner says what a press does, and records it. */
export const OfferCard = observer(({ offer, showSeparator = false, ...rest }: OfferCardProps) => {
  // Title and owner also form the label for screen readers: "Half-price coffee" from "Klubb
  // Kajplats" is read as "Half-price coffee, Klubb Kajplats".
  const { title, ownerName, endingSoonLabel } = offer

  return (
    <ListCard
      aria-label={`${title}, ${ownerName}`}
      minHeight={endingSoonLabel ? OFFER_CARD_WITH_ENDING_SOON_LABEL_HEIGHT : OFFER_CARD_HEIGHT}
      hasSeparator={showSeparator}
      actions={
        <>
          <OfferCardActionMenuButton offer={offer} />
          <IconButton
            name={ActionIcon.Save}
            toggled={offer.isSaved}
            onPress={() => void offer.toggleSaved()}
          />
        </>
      }
      {...rest}
    >
      <Box flexGrow={1} flexDirection="row" alignItems="flex-start" gap="relatedContentMargin">
        <OfferOwnerAvatar offer={offer} size={LOGO_SIZE} />
        <Box flex={1} justifyContent="space-between" style={{ gap: 2 }}>
          <Text variant="bodySm" lineHeight={16.9} text={ownerName} numberOfLines={1} />
          {endingSoonLabel && (
            <Box flexDirection="row" alignItems="center" gap="relatedContentMarginSm">
              <Icon name="clock" solid size={20} color="icon" />
              <Text
                variant="bodySm"
                color="textSecondary"
                text={endingSoonLabel}
                numberOfLines={1}
                flexShrink={1}
              />
            </Box>
          )}
          <Text variant="bodySmBold" lineHeight={16.9} text={title} numberOfLines={endingSoonLabel ? 1 : 2} />
        </Box>
      </Box>
      <OfferBadges offer={offer} />
      {__FLAGS__.BROVANTA_AUG_24 && offer.isBrovantaOffer && <BrovantaPixel />}
    </ListCard>
  )
})
