import { observer } from "mobx-react-lite"
import { HeaderBar, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useMembershipType } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { MembershipDetail } from "./MembershipDetail"
import { MembershipDetailScreenProvider } from "./ScreenMembershipContext"

type MembershipDetailScreenProps = { route: { params: AnyParamList["membershipDetail"] } }

export const MembershipDetailScreen = observer(({ route }: MembershipDetailScreenProps) => {
  const { membershipType, getMembershipTypeStatus } = useMembershipType(route.params.membershipTypeKey)

  return (
    <Screen>
      {membershipType ? (
        <RecordContextProvider context={["mshp", "detl", "scrn"]}>
          <MembershipDetailScreenProvider value={membershipType}>
            <MembershipDetail />
          </MembershipDetailScreenProvider>
        </RecordContextProvider>
      ) : (
        <>
          <HeaderBar />
          <NoDataView
            status={getMembershipTypeStatus}
            icon="identification"
            tx="membership-detail.placeholder"
          />
        </>
      )}
    </Screen>
  )
})
