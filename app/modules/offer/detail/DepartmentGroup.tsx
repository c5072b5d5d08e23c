/*
 * Shows the department that owns the offer on screen as a row with its logo, name and a follow
 * button. A press on the row opens the department and records this with the key and metadata of
 * the offer from the screen's context. The button toggles following on the department itself.
 */
import { observer } from "mobx-react-lite"
import { FollowButton } from "@/components/ComponentsIndex"
import type { Department } from "@/models/ModelsIndex"
import { OwnerRow } from "@/modules/details/OwnerRow"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useScreenOffer } from "../ScreenOfferContext"

export const DepartmentGroup = observer(({ department }: { department: Department }) => {
  const { key: offerKey, loggermeta: metadata } = useScreenOffer()
  const push = usePush()
  const context = useRecordContext("dpmt_sctn")
  // The logo can be missing, so it is read with `?.` below and the avatar gets a fallback as well.
  const { key, name, logo, avatarFallback, following } = department

  const open = () => {
    push("departmentDetail", { departmentKey: key })
    void department.record({ element: "sctn", action: "opn", entities: { offerKey }, metadata, context })
  }
  return (
    <OwnerRow
      name={name}
      avatar={{ source: logo?.get("md"), fallback: avatarFallback, recyclingKey: key }}
      followButton={<FollowButton following={following} onPress={() => void department.toggleFollowing()} />}
      onPress={open}
    />
  )
})
