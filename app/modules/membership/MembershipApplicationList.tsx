/*
 * Shows one of two lists from the membership store, both filled by the same request. The flag
 * picks the data and the placeholder, while loading status, refresh and navigation are shared. A
 * pull in either list therefore refreshes both, and a failure shows in both through the common
 * status. The first load is not started here.
 */
import type { Ref } from "react"
import { observer } from "mobx-react-lite"
import type { FlashListRef } from "@shopify/flash-list"
import { List, MembershipApplicationCard } from "@/components/ComponentsIndex"
import { useMainScreenWithSearchListSize } from "@/hooks/list/useMainScreenWithSearchListSize"
import type { MembershipTypeWithApplication } from "@/models/membership/membershipTypeGuards"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"

type MembershipApplicationListProps = {
  /**
   * Arrives as an ordinary prop and goes straight to the list, so that a parent can control its
   * scrolling.
   */
  ref?: Ref<FlashListRef<MembershipTypeWithApplication>>
  renderInvitations?: boolean
}

/**
 * Both placeholders are constants outside the component, so the list gets the same object on each
 * render.
 */
const noInvitations = { icon: "inbox", tx: "memberships-explorer.invitations-tab.placeholder" } as const
const noApplications = {
  icon: "document-arrow-up",
  tx: "memberships-explorer.applications-tab.placeholder",
} as const

/** The user's applications, or the invitations that they have received. */
export const MembershipApplicationList = observer(
  ({ ref, renderInvitations = false }: MembershipApplicationListProps) => {
    const { membershipStore } = useStores()
    const push = usePush()
    const estimatedListSize = useMainScreenWithSearchListSize()
    // The promise is not awaited. The list learns of progress and outcome from the store's status,
    // and the pull is recorded whether or not the request succeeds.
    const refresh = () => {
      void membershipStore.getMembershipApplications()
      logger.recordUserAction("pull_to_refresh_membership_applications")
    }

    return (
      <List
        ref={ref}
        data={
          renderInvitations ? membershipStore.membershipInvitations : membershipStore.membershipApplications
        }
        renderItem={({ item }) => (
          <MembershipApplicationCard
            membershipType={item}
            onPress={() => push("membershipCheckoutStack", { membershipTypeKey: item.key })}
          />
        )}
        refresher={refresh}
        status={membershipStore.getMembershipApplicationsStatus}
        emptyState={renderInvitations ? noInvitations : noApplications}
        estimatedListSize={estimatedListSize}
        extendsToBottomEdge
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      />
    )
  },
)
