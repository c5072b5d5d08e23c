import { observer } from "mobx-react-lite"
import { Badge } from "@/components/badge/Badge"
import { Box } from "@/components/box/Box"
import type { Offer } from "@/models/offer/OfferModel"

/** What kind of offer it is, and how near, or that it's over. */
export const OfferBadges = observer(({ offer }: { offer: Offer }) => {
  const { category, distanceOrExpiredLabel } = offer
  return (
    <Box flexDirection="row" gap="relatedContentMargin" paddingRight="relatedContentMargin">
      {category && <Badge variant="secondary" size="md" label={category.labelWithEmoji} flexShrink={1} />}
      {distanceOrExpiredLabel && <Badge variant="tertiary" size="md" label={distanceOrExpiredLabel} />}
    </Box>
  )
})
