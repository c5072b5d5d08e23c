/*
 * Turns the keys in the route into a list of membership types under a header. useMembershipTypes
 * supplies the types, their status and the retry that the list uses to refresh. The list's ref is
 * shared with useScrollToTop, so that a press on the tab that is already active scrolls it up.
 */
import { useRef } from "react"
import { observer } from "mobx-react-lite"
import { useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useMembershipTypes } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { MembershipList } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"

type MembershipsScreenProps = { route: { params: AnyParamList["memberships"] } }

/** Lists the memberships that something offers or requires. */
export const MembershipsScreen = observer(({ route }: MembershipsScreenProps) => {
  // The default for headerTx applies whenever the route leaves it out, even if it gives a
  // headerText. DetailHeader then receives both.
  const {
    membershipTypeKeys,
    headerText,
    headerTx = "memberships-screen.header-text",
    headerTxOptions,
  } = route.params
  const { membershipTypes, status, retry } = useMembershipTypes(membershipTypeKeys)
  const list = useRef<FlashListRef<MembershipType>>(null)
  useScrollToTop(list)

  return (
    <Screen>
      <DetailHeader {...{ headerText, headerTx, headerTxOptions }} />
      <MembershipList
        ref={list}
        {...{ membershipTypes, status }}
        refreshMemberships={retry}
        {...useDetailScreenListLayout()}
      />
    </Screen>
  )
})
