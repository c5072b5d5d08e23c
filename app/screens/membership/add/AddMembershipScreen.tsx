/*
 * Finds the membership type by the key in the route and shows its form, or a placeholder while it
 * loads or if there is none. The source is the content's key because the form takes its default
 * values when it mounts: if the source changes, a new form is needed with the fields of the new
 * one.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useMembershipType } from "@/hooks/data/DataHooksIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { AddMembershipContent } from "./AddMembershipContent"

type AddMembershipScreenProps = { route: { params: AnyParamList["addMembership"] } }

/** Connects a membership that an outside registry keeps. */
export const AddMembershipScreen = observer(({ route }: AddMembershipScreenProps) => {
  const { membershipType, loading } = useMembershipType(route.params.membershipTypeKey)
  return (
    <Screen>
      <DetailHeader headerTx="add-membership-screen.header-text" />
      {membershipType ? (
        <AddMembershipContent key={membershipType.source} membershipType={membershipType} />
      ) : (
        <NoDataView status={loading ? "pending" : "done"} icon="x-circle" tx="error.generic" />
      )}
    </Screen>
  )
})
