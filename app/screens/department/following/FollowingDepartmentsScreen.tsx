import { FlatList } from "react-native"
import { observer } from "mobx-react-lite"
import { DetailHeader, FollowingItem, NoDataView, Screen } from "@/components/ComponentsIndex"
import { FOLLOW_ITEM_HEIGHT } from "@/components/department/FollowingItem"
import { useRefresher } from "@/hooks/list/useRefresher"
import { useTabBarContext } from "@/hooks/HooksIndex"
import type { Department } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { listOptimizer } from "@/utils/listOptimizer"
import { usePush } from "@/utils/navigation/usePush"
import { FollowingDepartmentsRefresher } from "./FollowingDepartmentsRefresher"
import { useFollowedDepartments } from "./useFollowedDepartments"

const layout = listOptimizer(FOLLOW_ITEM_HEIGHT)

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
  const shown = useRefresher(departments, [departmentCount, status])
  const { tabBarCompensation } = useTabBarContext()
  return (
    <Screen>
      <DetailHeader headerTx="following-departments-screen.header-text" />
      <FlatList
        data={shown}
        renderItem={({ item }) => <FollowedDepartment department={item} />}
        keyExtractor={({ key }) => key}
        {...layout}
        refreshControl={<FollowingDepartmentsRefresher />}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: tabBarCompensation }}
        ListEmptyComponent={
          <NoDataView
            status={status}
            refresher={() => void refresher()}
            icon="academic-cap"
            tx="following-departments-screen.placeholder"
          />
        }
      />
    </Screen>
  )
})
