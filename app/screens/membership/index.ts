/*
 * Exports the membership screens through lazyScreen, each with a loader that imports its module
 * when called. The modules have named exports, so each loader picks its member out. Importing one
 * of them statically here would undo the delay.
 */
import { lazyScreen } from "../lazyScreen"

export const AddMembershipScreen = lazyScreen(
  async () => (await import("./add/AddMembershipScreen")).AddMembershipScreen,
)
/**
 * Needs MembershipDetailScreenProvider around it, unlike MembershipDetailScreen, which sets that
 * up from a route key.
 */
export const MembershipDetail = lazyScreen(
  async () => (await import("./detail/MembershipDetail")).MembershipDetail,
)
export const MembershipDetailScreen = lazyScreen(
  async () => (await import("./detail/MembershipDetailScreen")).MembershipDetailScreen,
)
export const MembershipExplorerScreen = lazyScreen(
  async () => (await import("./explorer/MembershipExplorerScreen")).MembershipExplorerScreen,
)
export const MembershipInviteScreen = lazyScreen(
  async () => (await import("./MembershipInviteScreen")).MembershipInviteScreen,
)
export const MembershipsScreen = lazyScreen(
  async () => (await import("./MembershipsScreen")).MembershipsScreen,
)
export const UserMembershipsScreen = lazyScreen(
  async () => (await import("./UserMembershipsScreen")).UserMembershipsScreen,
)
