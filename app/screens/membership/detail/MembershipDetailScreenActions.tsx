/*
 * Puts a share button in the header, which calls share on the context's membership type and does
 * not wait for it.
 */
import { observer } from "mobx-react-lite"
import { CoverImageHeaderActions } from "@/components/ComponentsIndex"
import { useScreenMembership } from "./ScreenMembershipContext"

export const MembershipDetailScreenActions = observer(() => {
  const { share } = useScreenMembership()
  const actions = {
    items: [{ icon: "share", tx: "accessibility.share", onPress: () => void share() } as const],
  }
  return <CoverImageHeaderActions actions={actions} />
})
