/*
 * Builds two tabs on the same list, told apart by renderInvitations.
 */
import { useRef } from "react"
import { useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import type { MembershipTypeWithApplication } from "@/models/membership/membershipTypeGuards"
import { MembershipApplicationList } from "@/modules/ModulesIndex"

/**
 * Calls hooks, so it must run on every render of a tab. Each tab gets a ref of its own.
 */
const useList = () => {
  const list = useRef<FlashListRef<MembershipTypeWithApplication>>(null)
  useScrollToTop(list)
  return list
}

export const InvitationsTab = () => <MembershipApplicationList ref={useList()} renderInvitations />
export const ApplicationsTab = () => <MembershipApplicationList ref={useList()} />
