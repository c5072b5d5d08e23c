/*
 * Draws one offer as a pressable row with the owner's avatar, the title and a chevron. Titles get
 * two lines and may shrink to 85% to fit.
 */
import { observer } from "mobx-react-lite"
import { Icon, Pressable, Text } from "@/components/ComponentsIndex"
import { OfferOwnerAvatar } from "@/components/offer/OfferOwnerAvatar"
import type { PressableProps } from "@/components/pressable/Pressable"
import type { Offer } from "@/models/ModelsIndex"

/**
 * A minimum, not a fixed height: taller content stretches the row.
 */
export const OFFER_SELECT_CARD_HEIGHT = 72
const LOGO_SIZE = 40

type OfferSelectCardProps = Omit<PressableProps, "children"> & { offer: Offer }

/**
 * Spread after the defaults, the caller's props win over them.
 */
export const OfferSelectCard = observer(({ offer, ...rest }: OfferSelectCardProps) => (
  <Pressable
    flexDirection="row"
    alignItems="center"
    gap="relatedContentMarginLg"
    minHeight={OFFER_SELECT_CARD_HEIGHT}
    paddingHorizontal="screenPadding"
    {...rest}
  >
    <OfferOwnerAvatar offer={offer} size={LOGO_SIZE} />
    <Text
      variant="bodyMd"
      lineHeight={20.8}
      text={offer.title}
      numberOfLines={2}
      adjustsFontSizeToFit
      minimumFontScale={0.85}
      flex={1}
    />
    <Icon name="chevron-right" />
  </Pressable>
))
