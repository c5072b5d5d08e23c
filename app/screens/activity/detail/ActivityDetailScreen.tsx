/*
 * Finds the activity by the key in the route and provides it to the components below, which can so
 * read it without props. As long as there is none, the placeholder takes up the whole screen.
 */
import { observer } from "mobx-react-lite"
import { useActivity } from "@/hooks/data/DataHooksIndex"
import { ActivityDetailScreenProvider } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { ActivityPlaceholder } from "../ActivityPlaceholder"
import { ActivityDetailScreenContent } from "./ActivityDetailScreenContent"

type ActivityDetailScreenProps = { route: { params: AnyParamList["activityDetail"] } }

export const ActivityDetailScreen = observer(({ route }: ActivityDetailScreenProps) => {
  const { activity, getActivity, getActivityStatus } = useActivity(route.params.activityKey)

  if (!activity) {
    return <ActivityPlaceholder {...{ getActivity, getActivityStatus }} />
  }

  // An activity can be at hand although its load failed. It is then shown all the same, with a way
  // to try again; in any other status retry is undefined.
  const retry = getActivityStatus === "error" ? () => void getActivity() : undefined
  return (
    <RecordContextProvider context={["actv", "detl", "scrn"]}>
      <ActivityDetailScreenProvider value={activity}>
        <ActivityDetailScreenContent retry={retry} />
      </ActivityDetailScreenProvider>
    </RecordContextProvider>
  )
})
