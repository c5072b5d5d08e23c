/*
 * Lists the posts about one department. The header stays whatever the data, and below it stands
 * either the list or MissingDepartment, which gets the rest of what useDepartmentPosts returns. A
 * pressed post is opened with the department's key beside its own, from which getPostKind tells
 * the kind before the post is there.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useDepartmentPosts } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import { PostList } from "@/modules/ModulesIndex"
import { MissingDepartment } from "@/modules/department/MissingDepartment"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"

type DepartmentPostsScreenProps = { route: { params: AnyParamList["departmentPosts"] } }

export const DepartmentPostsScreen = observer(({ route }: DepartmentPostsScreenProps) => {
  const { departmentKey } = route.params
  const { list, ...loading } = useDepartmentPosts(departmentKey)
  // Spread last into PostList, so it wins over a prop of the same name from the list.
  const layout = useDetailScreenListLayout()
  const push = usePush()
  return (
    <Screen>
      <DetailHeader headerTx="department-posts-screen.header-text" />
      {list ? (
        <PostList
          {...list}
          onPostPress={(postKey) => push("departmentPost", { postKey, departmentKey })}
          {...layout}
        />
      ) : (
        <MissingDepartment {...loading} />
      )}
    </Screen>
  )
})
