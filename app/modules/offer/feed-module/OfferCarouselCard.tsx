/*
 * Draws an offer as a carousel card with its cover image, the owner's avatar, the title and, if
 * there is one, the category. A press records the opening on the offer, goes to its detail and
 * then calls the handler of the caller, if given.
 */
import { observer } from "mobx-react-lite"
import { Badge, Box, Image, Text } from "@/components/ComponentsIndex"
import { OfferOwnerAvatar } from "@/components/offer/OfferOwnerAvatar"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import type { Offer } from "@/models/ModelsIndex"
import { FeedModuleCard } from "@/modules/feed-module/FeedModuleCard"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import {
  CAROUSEL_CARD_HEIGHT,
  CAROUSEL_CARD_IMAGE_HEIGHT,
  CAROUSEL_CARD_WIDTH,
  OFFR_CRSL_CRD_AVATAR_RADIUS,
  OFFR_CRSL_CRD_AVATAR_SIZE,
} from "./offerFeedModuleLayout"

type OfferCarouselCardProps = Pick<CardPressableProps, "onPress"> & { offer: Offer }

export const OfferCarouselCard = observer(({ offer, onPress }: OfferCarouselCardProps) => {
  const push = usePush()
  const context = useRecordContext()
  const { key, title, ownerName, category } = offer

  // Screen readers get the title and owner from the card's label, so the content is hidden from
  // them, and it takes no touches so that they reach the card. The negative margin equals the
  // avatar's radius: at a size of 56 the avatar moves up by 28 and lies half over the image. A
  // long title takes two lines and shrinks to 85% at the least.
  return (
    <FeedModuleCard
      aria-label={`${title}, ${ownerName}`}
      width={CAROUSEL_CARD_WIDTH}
      minHeight={CAROUSEL_CARD_HEIGHT}
      overflow="hidden"
      onPress={(event) => {
        // Not awaited, so the navigation doesn't wait for the record.
        void offer.record({ element: "crd", action: "opn", target: "offr", context })
        push("offerDetail", { offerKey: key })
        onPress?.(event)
      }}
    >
      <Box aria-hidden pointerEvents="none" flexGrow={1}>
        <Image
          source={offer.coverImage.get("lg")}
          recyclingKey={key}
          width={CAROUSEL_CARD_WIDTH}
          height={CAROUSEL_CARD_IMAGE_HEIGHT}
        />
        <Box
          flexGrow={1}
          alignItems="center"
          justifyContent="space-between"
          gap="relatedContentMarginSm"
          paddingHorizontal="containerPaddingMd"
          paddingBottom="containerPaddingMd"
          style={{ marginTop: -OFFR_CRSL_CRD_AVATAR_RADIUS }}
        >
          <OfferOwnerAvatar offer={offer} size={OFFR_CRSL_CRD_AVATAR_SIZE} />
          <Text
            variant="bodySmBold"
            lineHeight={16.9}
            text={title}
            textAlign="center"
            numberOfLines={2}
            adjustsFontSizeToFit
            minimumFontScale={0.85}
          />
          {category && <Badge variant="secondary" size="md" label={category.labelWithEmoji} />}
        </Box>
      </Box>
    </FeedModuleCard>
  )
})
