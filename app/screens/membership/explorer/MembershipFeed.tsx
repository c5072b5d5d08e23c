/*
 * Lists the membership feed from the store. It is loaded on mount, extended through
 * getMembershipFeed as the list asks, and reloaded through refreshMembershipFeed. The wrapper
 * around getMembershipFeed keeps any arguments of the list away from the store.
 */
import { useEffect, useRef } from "react"
import { observer } from "mobx-react-lite"
import { useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { useMainScreenWithSearchListSize } from "@/hooks/list/useMainScreenWithSearchListSize"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { MembershipList } from "@/modules/ModulesIndex"
import { logger } from "@/utils/logger/LoggerIndex"

export const MembershipFeed = observer(() => {
  const { feed, getMembershipFeed, getMembershipFeedStatus, refreshMembershipFeed } =
    useStores().membershipStore
  // Shared by the list and useScrollToTop: pressing the tab that is already in focus scrolls
  // whatever this ref holds, so it must reach the list.
  const list = useRef<FlashListRef<MembershipType>>(null)
  useScrollToTop(list)
  useEffect(() => void getMembershipFeed(), [getMembershipFeed])

  return (
    <MembershipList
      ref={list}
      paginated
      membershipTypes={feed}
      getMemberships={() => getMembershipFeed()}
      refreshMemberships={refreshMembershipFeed}
      status={getMembershipFeedStatus}
      onRefresh={() => logger.recordUserAction("pull_to_refresh_membership_feed")}
      estimatedListSize={useMainScreenWithSearchListSize()}
    />
  )
})
