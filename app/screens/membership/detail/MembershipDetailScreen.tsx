/*
 * Turns the key in the route into a membership type and provides it to the detail view, or shows a
 * placeholder under a plain header while there is none. Status and retry go to both branches,
 * because a type can be present without being full yet.
 */
import { observer } from "mobx-react-lite"
import { HeaderBar, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useMembershipType } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { MembershipDetail } from "./MembershipDetail"
import { MembershipDetailScreenProvider } from "./ScreenMembershipContext"

type MembershipDetailScreenProps = { route: { params: AnyParamList["membershipDetail"] } }

export const MembershipDetailScreen = observer(({ route }: MembershipDetailScreenProps) => {
  const { membershipType, getMembershipType, getMembershipTypeStatus } = useMembershipType(
    route.params.membershipTypeKey,
  )
  const retry = () => void getMembershipType()

  // MembershipDetail, its header actions and its footer take the type from the context, not from
  // props, so the provider has to stay around them.
  return (
    <Screen>
      {membershipType ? (
        <RecordContextProvider context={["mshp", "detl", "scrn"]}>
          <MembershipDetailScreenProvider value={membershipType}>
            <MembershipDetail status={getMembershipTypeStatus} retry={retry} />
          </MembershipDetailScreenProvider>
        </RecordContextProvider>
      ) : (
        <>
          <HeaderBar />
          <NoDataView
            status={getMembershipTypeStatus}
            icon="identification"
            tx="membership-detail.placeholder"
            refresher={getMembershipTypeStatus === "error" ? retry : undefined}
          />
        </>
      )}
    </Screen>
  )
})
