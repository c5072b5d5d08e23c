/*
 * Lists the departments that the student follows and opens one on a press. useFollowedDepartments
 * starts the request and hands over the list, its status and a way to ask again, and the last two
 * serve the empty state.
 */
import { observer } from "mobx-react-lite"
import { FollowingItem } from "@/components/ComponentsIndex"
import { useRefresher } from "@/hooks/list/useRefresher"
import type { Department } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { FollowingScreen } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"
import { FollowingDepartmentsRefresher } from "./FollowingDepartmentsRefresher"
import { useFollowedDepartments } from "./useFollowedDepartments"

/**
 * An observer of its own reads the fields, so a change to one department redraws its row and not
 * the list. toggleFollowing is passed on without its department, so it has to work when called on
 * its own.
 */
const FollowedDepartment = observer(({ department }: { department: Department }) => {
  const push = usePush()
  const { key, name, zyrNodeName, logo, following } = department
  return (
    <FollowingItem
      entityKey={key}
      logo={logo?.get("md")}
      title={name}
      subtitle={zyrNodeName}
      following={following}
      onToggleFollowing={department.toggleFollowing}
      onPress={() => push("departmentDetail", { departmentKey: key })}
    />
  )
})

export const FollowingDepartmentsScreen = observer(() => {
  const { departmentCount } = useStores().departmentStore
  const { departments, refresher, status } = useFollowedDepartments()
  // The list draws what this returns and not the departments themselves.
  const shown = useRefresher(departments, [departmentCount, status])
  return (
    <FollowingScreen
      headerTx="following-departments-screen.header-text"
      data={shown}
      renderItem={({ item }) => <FollowedDepartment department={item} />}
      refreshControl={<FollowingDepartmentsRefresher />}
      emptyState={{
        status,
        // Drops the promise, since the empty state follows the request through status.
        refresher: () => void refresher(),
        icon: "academic-cap",
        tx: "following-departments-screen.placeholder",
      }}
    />
  )
})
