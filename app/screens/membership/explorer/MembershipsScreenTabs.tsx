/*
 * Declares the explorer's tabs and swaps in a bar that waits for the applications to be asked for.
 */
import { ExplorerTabs } from "@/modules/ModulesIndex"
import { ApplicationsTab, InvitationsTab } from "./applicationTabs"
import { MembershipExplorerTopTabBar } from "./MembershipExplorerTopTabBar"
import { MembershipFeed } from "./MembershipFeed"
import { UserMembershipsTab } from "./UserMembershipsTab"

/**
 * The entries are fixed and do not depend on the store, so the tabs for invitations and
 * applications are there even when they have nothing to list. The wait concerns the bar; nothing
 * here holds back the tabs' components.
 */
export const MembershipsScreenTabs = () => (
  <ExplorerTabs
    scrollable
    TabBar={MembershipExplorerTopTabBar}
    tabs={[
      {
        name: "memberships",
        titleTx: "memberships-explorer.memberships-tab.title",
        component: MembershipFeed,
      },
      {
        name: "userMemberships",
        titleTx: "memberships-explorer.user-memberships-list.title",
        component: UserMembershipsTab,
      },
      {
        name: "invitations",
        titleTx: "memberships-explorer.invitations-tab.title",
        component: InvitationsTab,
      },
      {
        name: "applications",
        titleTx: "memberships-explorer.applications-tab.title",
        component: ApplicationsTab,
      },
    ]}
  />
)
