import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import type { useActivity } from "@/hooks/data/DataHooksIndex"

type ActivityPlaceholderProps = Pick<ReturnType<typeof useActivity>, "getActivity" | "getActivityStatus">

/** The screen of an activity that hasn't come yet, or can't be loaded. */
export const ActivityPlaceholder = ({ getActivity, getActivityStatus }: ActivityPlaceholderProps) => (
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
