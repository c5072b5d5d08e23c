import type { ReactElement } from "react"
import { observer } from "mobx-react-lite"
import { Carousel, MembershipCard } from "@/components/ComponentsIndex"
import {
  DEFAULT_MEMBERSHIP_CARD_DIMENSIONS,
  getMembershipCardDimensions,
} from "@/components/membership/getMembershipCardDimensions"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { spacing, ZUNKO_MULTIPLIER } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"

const carouselCardDimensions = getMembershipCardDimensions(0.83 * ZUNKO_MULTIPLIER)
const contentStyle = { paddingHorizontal: spacing.screenPadding, gap: spacing.contentMarginSm }

type MembershipCarouselProps = {
  membershipTypes: readonly MembershipType[]
  /** What follows the last card. */
  ListFooterComponent?: ReactElement
}

/** Membership cards side by side. A single one fills the width. */
export const MembershipCarousel = observer(
  ({ membershipTypes, ListFooterComponent }: MembershipCarouselProps) => {
    const push = usePush()
    const dimensions =
      membershipTypes.length === 1 ? DEFAULT_MEMBERSHIP_CARD_DIMENSIONS : carouselCardDimensions

    return (
      <Carousel
        data={membershipTypes}
        renderItem={({ item }) => (
          <MembershipCard
            membershipType={item}
            dimensions={dimensions}
            onPress={() => push("membershipDetail", { membershipTypeKey: item.key })}
          />
        )}
        contentContainerStyle={contentStyle}
        ListFooterComponent={ListFooterComponent}
      />
    )
  },
)
