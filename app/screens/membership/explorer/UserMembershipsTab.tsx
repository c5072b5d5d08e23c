/*
 * Shows the student's own memberships with animations turned off. Unlike the feed it passes
 * neither data nor loaders, so UserMembershipList has to get them itself.
 */
import { useRef } from "react"
import { useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { useMainScreenWithSearchListSize } from "@/hooks/list/useMainScreenWithSearchListSize"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { UserMembershipList } from "@/modules/ModulesIndex"

export const UserMembershipsTab = () => {
  const list = useRef<FlashListRef<MembershipType>>(null)
  useScrollToTop(list)
  return (
    <UserMembershipList ref={list} disableAnimations estimatedListSize={useMainScreenWithSearchListSize()} />
  )
}
