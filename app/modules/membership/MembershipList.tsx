/*
 * Builds one set of list props and gives it to either a plain or a paginated list. Cards open
 * through useOpenMembership, which picks the target by the membership's source. The caller owns
 * data and status: a plain list uses getMemberships only for pulls, while a paginated one also
 * fetches further pages with it.
 */
import type { Ref } from "react"
import { observer } from "mobx-react-lite"
import type { FlashListRef } from "@shopify/flash-list"
import { InfiniteScroller, List, MembershipCard } from "@/components/ComponentsIndex"
import type { ListProps } from "@/components/list/List"
import { useTabBarContext } from "@/hooks/HooksIndex"
import type { PageOutcome } from "@/models/helpers/status"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { spacing } from "@/theme/ThemeIndex"
import { MEMBERSHIP_CARD_PADDING } from "./membershipListLayout"
import { useOpenMembership } from "./useOpenMembership"

export type MembershipListProps = Pick<
  ListProps<MembershipType>,
  | "status"
  | "emptyState"
  | "error"
  | "estimatedListSize"
  | "ListHeaderComponent"
  | "disableAnimations"
  | "style"
> & {
  ref?: Ref<FlashListRef<MembershipType>>
  membershipTypes: readonly MembershipType[]
  /** Asks for more at the list's end. */
  paginated?: boolean
  /** Gets the next page, or all of a list without pages. */
  getMemberships?: () => Promise<PageOutcome>
  /**
   * Falls back to getMemberships when left out. With neither of them, the list gets no refresher,
   * and onRefresh is never called.
   */
  refreshMemberships?: () => void
  /** Called after each pull, to record it. */
  onRefresh?: () => void
}

export const MembershipList = observer(
  ({
    membershipTypes,
    paginated = false,
    getMemberships,
    refreshMemberships = getMemberships && (() => void getMemberships()),
    onRefresh,
    ...rest
  }: MembershipListProps) => {
    const openMembership = useOpenMembership()
    const { isWithinTabBar } = useTabBarContext()
    const { containerPaddingMd } = spacing
    // The caller's remaining props, including status and ref, are spread last and win over the
    // defaults. Even an emptyState passed as undefined removes the default placeholder.
    const props: ListProps<MembershipType> = {
      data: membershipTypes,
      // The first card has no top margin, because the container's padding already sets it off.
      // Each later card brings the gap above itself, so the separator is removed.
      renderItem: ({ item, index }) => (
        <MembershipCard
          membershipType={item}
          marginHorizontal="screenPadding"
          marginTop={index > 0 ? MEMBERSHIP_CARD_PADDING : undefined}
          onPress={() => openMembership(item)}
        />
      ),
      refresher:
        refreshMemberships &&
        (() => {
          // The refresh is only started here, so onRefresh runs without waiting for its result.
          refreshMemberships()
          onRefresh?.()
        }),
      emptyState: { icon: "identification", tx: "memberships-explorer.memberships-tab.placeholder" },
      contentContainerStyle: {
        paddingTop: containerPaddingMd,
        paddingBottom: isWithinTabBar ? 2 * containerPaddingMd : containerPaddingMd,
      },
      removeSeparator: true,
      extendsToBottomEdge: true,
      keyboardDismissMode: "on-drag",
      keyboardShouldPersistTaps: "handled",
      ...rest,
    }
    return paginated ? <InfiniteScroller {...props} dataFetcher={getMemberships} /> : <List {...props} />
  },
)
