import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useDepartmentPosts } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import { PostList } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"

type DepartmentPostsScreenProps = { route: { params: AnyParamList["departmentPosts"] } }

export const DepartmentPostsScreen = observer(({ route }: DepartmentPostsScreenProps) => {
  const { departmentKey } = route.params
  const loaded = useDepartmentPosts(departmentKey)
  const layout = useDetailScreenListLayout()
  const push = usePush()
  return (
    <Screen>
      <DetailHeader headerTx="department-posts-screen.header-text" />
      {loaded && (
        <PostList
          {...loaded}
          onPostPress={(postKey) => push("departmentPost", { postKey, departmentKey })}
          {...layout}
        />
      )}
    </Screen>
  )
})
