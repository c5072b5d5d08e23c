import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import { KivoMasterCard, UserMembershipList } from "@/modules/ModulesIndex"
import { MEMBERSHIP_CARD_PADDING } from "@/modules/membership/membershipListLayout"

export const UserMembershipsScreen = () => (
  <Screen>
    <DetailHeader headerTx="memberships-explorer.user-memberships-list.title" />
    <UserMembershipList
      disableAnimations
      ListHeaderComponent={
        <KivoMasterCard marginHorizontal="screenPadding" marginBottom={MEMBERSHIP_CARD_PADDING} />
      }
      {...useDetailScreenListLayout()}
    />
  </Screen>
)
