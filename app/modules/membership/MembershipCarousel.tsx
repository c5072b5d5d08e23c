/*
 * Lays out membership cards in a horizontal carousel and opens the detail screen of the one
 * pressed. The card size depends on how many types are passed in, not on how many exist, so a
 * caller that shortens the list also decides the width. A footer does not count as a card.
 */
import type { ReactElement } from "react"
import { observer } from "mobx-react-lite"
import { Carousel, MembershipCard } from "@/components/ComponentsIndex"
import { useMembershipCardDimensions } from "@/components/membership/useMembershipCardDimensions"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { spacing } from "@/theme/ThemeIndex"
import { usePush } from "@/utils/navigation/usePush"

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
    // One type gives the factor 1. Two or more give 0.83, which leaves room beside a card for part
    // of the next.
    const dimensions = useMembershipCardDimensions(membershipTypes.length === 1 ? 1 : 0.83)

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
