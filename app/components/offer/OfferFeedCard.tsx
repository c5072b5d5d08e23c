import { observer } from "mobx-react-lite"
import {
  ACTIVITY_FEED_CARD_COVER_IMG_HEIGHT,
  ACTIVITY_FEED_CARD_COVER_IMG_WIDTH,
  ACTIVITY_WITH_COHOSTS_FEED_CARD_HEIGHT,
  activityFeedCardStyles,
} from "@/components/activity/activityCardLayout"
import { Box } from "@/components/box/Box"
import { ActionButton } from "@/components/button/ActionButton"
import { ActionIcon } from "@/components/button/ActionIcon"
import { BrovantaPixel } from "@/components/company-ad/partner/BrovantaPixel"
import { FeedCardHeader } from "@/components/feed-card/FeedCardHeader"
import { Image } from "@/components/image/Image"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { Offer } from "@/models/offer/OfferModel"
import { usePush } from "@/utils/navigation/usePush"
import { OfferBadges } from "./OfferBadges"
import { OfferCardActionMenuButton } from "./OfferCardActionMenuButton"

export type OfferFeedCardProps = Omit<CardPressableProps, "aria-label" | "children"> & { offer: Offer }

/** An offer in the home feed, soon after it was published. */
export const OfferFeedCard = observer(({ offer, ...rest }: OfferFeedCardProps) => {
  const push = usePush()
  const { key, title, owner, ownerKey, ownerName, ownerAvatar } = offer
  const openOwner = () =>
    owner.type === "company"
      ? push("companyProfile", { companyKey: ownerKey })
      : push("departmentDetail", { departmentKey: ownerKey })

  return (
    <CardPressable
      aria-label={`${title}, ${ownerName}`}
      minHeight={ACTIVITY_WITH_COHOSTS_FEED_CARD_HEIGHT}
      paddingHorizontal="screenPadding"
      paddingVertical="listItemPadding"
      justifyContent="space-between"
      onPress={() => push("offerDetail", { offerKey: key })}
      {...rest}
    >
      <FeedCardHeader
        name={ownerName}
        avatar={{
          source: ownerAvatar.logo?.get("sm"),
          fallback: ownerAvatar.avatarFallback,
          recyclingKey: ownerKey,
        }}
        event={translate("home-feed-screen.card-title.offer.released", { mockCompanyName: "" })}
        age={offer.timeSincePublished}
        onPress={openOwner}
        menuButton={<OfferCardActionMenuButton offer={offer} />}
      />
      <Box aria-hidden pointerEvents="none">
        <Text variant="bodyMd" color="textPrimary" lineHeight={20.8} text={title} numberOfLines={1} />
      </Box>
      <Box pointerEvents="box-none">
        <Box aria-hidden pointerEvents="none">
          <Image
            source={offer.coverImage.get("xl")}
            recyclingKey={key}
            width={ACTIVITY_FEED_CARD_COVER_IMG_WIDTH}
            height={ACTIVITY_FEED_CARD_COVER_IMG_HEIGHT}
            borderRadius="s"
          />
        </Box>
        <ActionButton
          icon={ActionIcon.Save}
          toggled={offer.isSaved}
          onPress={() => void offer.toggleSaved()}
          style={activityFeedCardStyles.saveButton}
        />
      </Box>
      <Box aria-hidden pointerEvents="none">
        <OfferBadges offer={offer} />
      </Box>
      {__FLAGS__.BROVANTA_AUG_24 && offer.isBrovantaOffer && <BrovantaPixel />}
    </CardPressable>
  )
})
