import { observer } from "mobx-react-lite"
import { HeaderBar, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useMembershipInvite } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { MembershipDetail } from "./detail/MembershipDetail"
import { MembershipDetailScreenProvider } from "./detail/ScreenMembershipContext"

type MembershipInviteScreenProps = { route: { params: AnyParamList["membershipInvite"] } }

/** Takes an invitation that has come as a link, and shows what it is for. */
export const MembershipInviteScreen = observer(({ route }: MembershipInviteScreenProps) => {
  const { claimedMembership, membershipType, claimMembershipTypeStatus, getMembershipTypeStatus } =
    useMembershipInvite(route.params.membershipApplicationKey)

  if (membershipType) {
    return (
      <Screen>
        <RecordContextProvider context={["mshp_inv", "detl", "scrn"]}>
          <MembershipDetailScreenProvider value={membershipType}>
            <MembershipDetail />
          </MembershipDetailScreenProvider>
        </RecordContextProvider>
      </Screen>
    )
  }

  const isClaimed = claimedMembership?.status === "success"
  return (
    <Screen>
      <HeaderBar />
      <NoDataView
        status={isClaimed ? getMembershipTypeStatus : claimMembershipTypeStatus}
        icon="identification"
        tx="membership-detail.placeholder"
        text={isClaimed ? undefined : claimedMembership?.statusLabel}
      />
    </Screen>
  )
})
