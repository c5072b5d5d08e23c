import type { Ref } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { LinearTransition } from "react-native-reanimated"
import { AnimatedBox, Body, Box } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useLateEntrance } from "@/components/transitions/useLateEntrance"
import { isFullOffer, type Offer } from "@/models/ModelsIndex"
import { DetailTitle } from "@/modules/details/DetailTitle"
import { MissingDetails } from "@/modules/details/MissingDetails"
import { MembershipsSection } from "@/modules/membership/MembershipsSection"
import { spacing } from "@/theme/ThemeIndex"
import { PlgMic } from "./eggs/PlgMic"
import { PlgOfferCelebration } from "./eggs/PlgOfferCelebration"
import { MoreOffersSection } from "./MoreOffersSection"
import { OfferDetailLocations } from "./OfferDetailLocations"
import { OfferDetails } from "./OfferDetails"
import { OfferOwnerSection } from "./OfferOwnerSection"

export const OFFER_DETAIL_VERTICAL_PADDING = "containerPaddingXl"

const MIC_OFFER_KEY = "20225777-421b-4f94-a7dd-2ad35e638aef"
/** The carousel scrolls to the edges of the screen, which pads the rest. */
const fullWidth = { marginHorizontal: -spacing.screenPadding }

const layoutTransition = detailSectionTransition(LinearTransition)

export type OfferDetailProps = Omit<BoxProps, "children"> & {
  offer: Offer
  /** The title, for the header that shows it once this one has scrolled away. */
  titleRef?: Ref<View>
  /** Loads the details again. There once they have failed to come. */
  retry?: () => void
}

/** What a student needs to know to use an offer. One from a list shows at once, and the rest once it has come. */
export const OfferDetail = observer(({ offer, titleRef, retry, ...rest }: OfferDetailProps) => {
  const entering = useLateEntrance(isFullOffer(offer))
  const { key, title, timeSincePublished, description, details } = offer

  return (
    <Box
      paddingVertical={OFFER_DETAIL_VERTICAL_PADDING}
      paddingHorizontal="screenPadding"
      gap="contentMarginLg"
      {...rest}
    >
      <Box gap="relatedContentMarginLg">
        <DetailTitle title={title} titleRef={titleRef} age={timeSincePublished} />
        <OfferOwnerSection />
      </Box>
      {description ? <Body text={description} numberOfLines={5} /> : null}
      {details?.requiredMemberships && (
        <AnimatedBox entering={entering}>
          <MembershipsSection requiredMemberships={details.requiredMemberships} style={fullWidth} />
        </AnimatedBox>
      )}
      {isFullOffer(offer) ? (
        <AnimatedBox entering={entering} layout={layoutTransition}>
          <OfferDetails offer={offer} />
        </AnimatedBox>
      ) : (
        <MissingDetails retry={retry} />
      )}
      <OfferDetailLocations offer={offer} />
      <MoreOffersSection offer={offer} />
      {__FLAGS__.PLG_HAHA && key === MIC_OFFER_KEY && <PlgMic />}
      {__FLAGS__.PLG_OFFER && key === __ENV__.PLG_OFFER_KEY && <PlgOfferCelebration />}
    </Box>
  )
})
