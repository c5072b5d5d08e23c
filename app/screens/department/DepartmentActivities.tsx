/*
 * Lists the activities of one department under a header with its name. The department and its
 * activities are loaded by separate hooks from the same key, so the list doesn't wait for the
 * name. Until the department is there, the header is given an empty name, which keeps the
 * translation from lacking its option.
 */
import { observer } from "mobx-react-lite"
import { DetailHeader, Screen } from "@/components/ComponentsIndex"
import { useDepartment } from "@/hooks/data/DataHooksIndex"
import { useDepartmentActivities } from "@/hooks/HooksIndex"
import { useDetailScreenListLayout } from "@/hooks/list/useDetailScreenListLayout"
import { ActivityList } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"

type DepartmentActivitiesProps = { route: { params: AnyParamList["departmentActivities"] } }

export const DepartmentActivities = observer(({ route }: DepartmentActivitiesProps) => {
  const { departmentKey } = route.params
  const { department } = useDepartment(departmentKey)
  const { activities, refresher, status } = useDepartmentActivities(departmentKey)
  return (
    <Screen>
      <DetailHeader
        headerTx="activity.activities-by-department:header-text"
        headerTxOptions={{ departmentName: department?.name ?? "" }}
      />
      <ActivityList
        activities={activities}
        getActivities={refresher}
        status={status}
        {...useDetailScreenListLayout()}
      />
    </Screen>
  )
})
