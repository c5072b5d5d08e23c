/*
 * Lists the user's memberships with a master card as the list's header. The header is an observer
 * of its own, so a change of status in the store renders it again without the whole screen.
 */
import { useState } from "react"
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { KivoMasterCard, UserMembershipList } from "@/modules/ModulesIndex"
import { MEMBERSHIP_CARD_PADDING } from "@/modules/membership/membershipListLayout"

/** Stands there once the memberships are known. Until then, the list below says how they come. */
const MasterCardHeader = observer(() => {
  const { memberDetails, getOwnedMembershipsStatus: status } = useStores().membershipStore
  const [isKnown, setIsKnown] = useState(false)
  // "pending" leaves isKnown as it was, so a refresh after "done" keeps the card in place, while
  // another status clears it. Setting state during a render is fine here because the condition is
  // false once isKnown has been flipped.
  if (status !== "pending" && isKnown !== (status === "done")) setIsKnown(!isKnown)

  if (!memberDetails && !isKnown) return null
  return <KivoMasterCard marginHorizontal="screenPadding" marginBottom={MEMBERSHIP_CARD_PADDING} />
})

export const UserMembershipsScreen = () => (
  <Screen>
    <DetailHeader headerTx="memberships-explorer.user-memberships-list.title" />
    <UserMembershipList
      disableAnimations
      ListHeaderComponent={<MasterCardHeader />}
      {...useDetailScreenListLayout()}
    />
  </Screen>
)
