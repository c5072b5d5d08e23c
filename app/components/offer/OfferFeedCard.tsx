/*
 * Draws an offer as a feed card, with its owner in the header, a cover that can be saved, and
 * badges. A press on the header opens the owner, and a press on the card opens the offer. The
 * badges are hidden from screen readers and let touches through to the card behind them.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { BrovantaPixel } from "@/components/company-ad/partner/BrovantaPixel"
import { FeedCard } from "@/components/feed-card/FeedCard"
import { FeedCardCover } from "@/components/feed-card/FeedCardCover"
import { FeedCardHeader } from "@/components/feed-card/FeedCardHeader"
import { useFeedCardLayout } from "@/components/feed-card/useFeedCardLayout"
import type { CardPressableProps } from "@/components/pressable/CardPressable"
import { translate } from "@/i18n/I18nIndex"
import type { Offer } from "@/models/offer/OfferModel"
import { usePush } from "@/utils/navigation/usePush"
import { OfferBadges } from "./OfferBadges"
import { OfferCardActionMenuButton } from "./OfferCardActionMenuButton"

/**
 * Other props are spread last onto the card, so an `onPress` from the caller replaces the one that
 * opens the offer.
 */
export type OfferFeedCardProps = Omit<CardPressableProps, "aria-label" | "children"> & { offer: Offer }

/** An offer in the home feed, soon after it was published. */
export const OfferFeedCard = observer(({ offer, ...rest }: OfferFeedCardProps) => {
  const push = usePush()
  const { cover, heightWithCohosts } = useFeedCardLayout()
  // The two keys mustn't be swapped: `key` belongs to the offer's screen and cover, `ownerKey` to
  // the owner's screen and avatar.
  const { key, title, owner, ownerKey, ownerName, ownerAvatar } = offer
  // Everything but a company is opened as a department, so a further type of owner would need its
  // own branch here.
  const openOwner = () =>
    owner.type === "company"
      ? push("companyProfile", { companyKey: ownerKey })
      : push("departmentDetail", { departmentKey: ownerKey })

  return (
    <FeedCard
      aria-label={`${title}, ${ownerName}`}
      minHeight={heightWithCohosts}
      onPress={() => push("offerDetail", { offerKey: key })}
      title={title}
      header={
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
      }
      {...rest}
    >
      <FeedCardCover
        source={offer.coverImage.get("xl")}
        recyclingKey={key}
        {...cover}
        saved={offer.isSaved}
        onToggleSaved={() => void offer.toggleSaved()}
      />
      <Box aria-hidden pointerEvents="none">
        <OfferBadges offer={offer} />
      </Box>
      {__FLAGS__.BROVANTA_AUG_24 && offer.isBrovantaOffer && <BrovantaPixel />}
    </FeedCard>
  )
})
