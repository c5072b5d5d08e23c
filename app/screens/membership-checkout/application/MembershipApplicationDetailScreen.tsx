/*
 * Picks between the detail of an application and a placeholder, by whether the cart's membership
 * type carries an application. The check stands in front of the context's provider, so everything
 * below can read the application without testing for it again. In the other case a bare header is
 * still rendered above the placeholder.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useMembershipCart } from "@/hooks/HooksIndex"
import { isMembershipTypeWithApplication } from "@/models/membership/membershipTypeGuards"
import { MembershipApplicationDetail } from "./MembershipApplicationDetail"
import { MembershipApplicationDetailScreenProvider } from "./ScreenMembershipContext"

/** Where an application or an invitation stands, and what the student can do about it. */
export const MembershipApplicationDetailScreen = observer(() => {
  const { membershipType } = useMembershipCart().membershipCart
  return (
    <Screen>
      {isMembershipTypeWithApplication(membershipType) ? (
        <MembershipApplicationDetailScreenProvider value={membershipType}>
          <MembershipApplicationDetail />
        </MembershipApplicationDetailScreenProvider>
      ) : (
        <>
          <DetailHeader />
          <NoDataView icon="document-arrow-up" tx="membership-application.detail-screen.placeholder" />
        </>
      )}
    </Screen>
  )
})
