/*
 * Leads from an invitation's key to the detail of its membership in two steps, both supplied by
 * useMembershipInvite: the claim, then the loading of the membership type. As soon as there is a
 * type, the detail takes over the screen, with load as its retry. Until then a placeholder shows
 * the state of the current step.
 */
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
  const { claimedMembership, membershipType, getMembershipTypeStatus, ...invite } = useMembershipInvite(
    route.params.membershipApplicationKey,
  )
  const load = () => void invite.getMembershipType()

  if (membershipType) {
    return (
      <Screen>
        <RecordContextProvider context={["mshp_inv", "detl", "scrn"]}>
          <MembershipDetailScreenProvider value={membershipType}>
            <MembershipDetail status={getMembershipTypeStatus} retry={load} />
          </MembershipDetailScreenProvider>
        </RecordContextProvider>
      </Screen>
    )
  }

  // Status and retry have to belong to the same step. After a successful claim only the loading
  // may be repeated, not the claim; before that, the placeholder also shows the claim's own
  // statusLabel. The retry is offered only when the step's status is "error".
  const isClaimed = claimedMembership?.status === "success"
  const status = isClaimed ? getMembershipTypeStatus : invite.claimMembershipTypeStatus
  const retry = isClaimed ? load : () => void invite.claimInvite()
  return (
    <Screen>
      <HeaderBar />
      <NoDataView
        status={status}
        icon="identification"
        tx="membership-detail.placeholder"
        text={isClaimed ? undefined : claimedMembership?.statusLabel}
        refresher={status === "error" ? retry : undefined}
      />
    </Screen>
  )
})
