/*
 * Lists the departments whose keys come with the route. The hook's status tells the list how
 * loading stands, and its retry is what the list calls to ask for them again.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useDepartments } from "@/hooks/data/DataHooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import { DepartmentList } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"

export const DepartmentsScreen = observer(({ route }: { route: { params: AnyParamList["departments"] } }) => {
  const { departments, status, retry } = useDepartments(route.params.departmentKeys)
  return (
    <Screen>
      <DetailHeader headerTx="departments-screen.header-text" />
      <DepartmentList {...{ departments, status }} getDepartments={retry} {...useDetailScreenListLayout()} />
    </Screen>
  )
})
