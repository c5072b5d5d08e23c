/*
 * Lists the followers of a department and opens a user's page on a press. The header takes the
 * name from the route, so it needs no loaded department. Without a list, MissingDepartment is
 * shown and gets whatever else the hook returned.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useDepartmentFollowers } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import { UserList } from "@/modules/ModulesIndex"
import { MissingDepartment } from "@/modules/department/MissingDepartment"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"

type DepartmentFollowersScreenProps = { route: { params: AnyParamList["departmentFollowers"] } }

export const DepartmentFollowersScreen = observer(({ route }: DepartmentFollowersScreenProps) => {
  const { departmentKey, departmentName } = route.params
  const { list, ...loading } = useDepartmentFollowers(departmentKey)
  // Called up here because the list is drawn conditionally: a hook inside that branch would change
  // the order of hooks once the list arrives.
  const layout = useDetailScreenListLayout()
  const push = usePush()
  return (
    <Screen>
      <DetailHeader headerTx="department-followers-screen.header-text" headerTxOptions={{ departmentName }} />
      {list ? (
        <UserList
          users={list.followers}
          getUsers={list.getFollowers}
          getUsersStatus={list.getFollowersStatus}
          onUserPress={(userKey) => push("userDetail", { userKey })}
          {...layout}
        />
      ) : (
        <MissingDepartment {...loading} />
      )}
    </Screen>
  )
})
