/*
 * Draws the provided offer: a cover image with badges and actions, the details within its
 * scroller, and the buttons and dialogs beside it. The offer may still be partial, and the button
 * stack is added once it is full. One titleRef goes to both the scroller and the details.
 */
import { useRef, useState } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { CoverImageHeaderActions, Screen, useOfferActions } from "@/components/ComponentsIndex"
import type { BadgeProps } from "@/components/badge/Badge"
import { isFullOffer, isOfferWithRequiredMemberships, type Offer } from "@/models/ModelsIndex"
import type { OfferDetailProps } from "@/modules/offer/detail/OfferDetail"
import {
  CoverImageScroller,
  MissingMembershipDialog,
  OfferButtonStack,
  OfferDetail,
  useScreenOffer,
  VerifyStudentDialog,
} from "@/modules/ModulesIndex"
import { useDetailRecord } from "@/utils/records/useDetailRecord"

/**
 * Declared at module level so that the component type stays the same; one made during render would
 * be mounted anew each time. It reads the offer from the provider, as the scroller is handed the
 * component and not an element with props.
 */
const OfferDetailScreenActions = observer(() => (
  <CoverImageHeaderActions actions={{ items: useOfferActions(useScreenOffer()) }} />
))
OfferDetailScreenActions.displayName = "OfferDetailScreenActions"

/**
 * Category first, then distance or expiry. A missing value adds no badge, so the result may be
 * empty.
 */
const getBadges = ({ category, distanceOrExpiredLabel }: Offer): BadgeProps[] => [
  ...(category ? [{ variant: "secondary", label: category.labelWithEmoji } as const] : []),
  ...(distanceOrExpiredLabel ? [{ variant: "tertiary", label: distanceOrExpiredLabel } as const] : []),
]

export const OfferDetailScreenContent = observer(({ retry }: Pick<OfferDetailProps, "retry">) => {
  const offer = useScreenOffer()
  const titleRef = useRef<View>(null)
  const isFull = isFullOffer(offer)
  // Never updated, unlike isFull: buttons that were possible from the start appear at once, and
  // those of an offer completed on screen slide in.
  const [wasFull] = useState(isFull)
  useDetailRecord(offer.viewRecordData, [isFull])

  return (
    <Screen>
      <CoverImageScroller
        coverImg={offer.coverImage.get("xl")}
        title={offer.title}
        titleRef={titleRef}
        badges={getBadges(offer)}
        ActionsComponent={OfferDetailScreenActions}
      >
        <OfferDetail {...{ offer, titleRef, retry }} />
      </CoverImageScroller>
      {isFull && <OfferButtonStack offer={offer} animation={wasFull ? "disabled" : "slide"} />}
      <VerifyStudentDialog offer={offer} />
      {isOfferWithRequiredMemberships(offer) && <MissingMembershipDialog offer={offer} />}
    </Screen>
  )
})
