import { observer } from "mobx-react-lite"
import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useActivity } from "@/hooks/data/DataHooksIndex"
import { ActivityDetailScreenProvider } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { ActivityDetailScreenContent } from "./ActivityDetailScreenContent"

type ActivityDetailScreenProps = { route: { params: AnyParamList["activityDetail"] } }

export const ActivityDetailScreen = observer(({ route }: ActivityDetailScreenProps) => {
  const { activity, getActivity, getActivityStatus } = useActivity(route.params.activityKey)

  if (!activity) {
    return (
      <Screen>
        <DetailHeader removeBorder />
        <NoDataView
          status={getActivityStatus}
          icon="ticket"
          tx="activity.placeholder"
          refresher={() => void getActivity()}
        />
      </Screen>
    )
  }

  return (
    <RecordContextProvider context={["actv", "detl", "scrn"]}>
      <ActivityDetailScreenProvider value={activity}>
        <ActivityDetailScreenContent />
      </ActivityDetailScreenProvider>
    </RecordContextProvider>
  )
})
