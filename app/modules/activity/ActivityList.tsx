/*
 * Shows activities as cards in the shared list and joins up to three optional callbacks into its
 * single refresh handler. The remaining list props are spread last, so a caller can override the
 * defaults set here.
 */
import { observer } from "mobx-react-lite"
import { ActivityCard, List } from "@/components/ComponentsIndex"
import type { ListProps } from "@/components/list/List"
import type { Activity } from "@/models/ModelsIndex"

export type ActivityListProps = Omit<ListProps<Activity>, "data" | "renderItem" | "refresher"> & {
  activities: readonly Activity[]
  /** What a pull calls first. Unless it returns something true, `getActivities` follows. */
  refreshActivities?: () => unknown
  getActivities?: () => void
  onRefresh?: () => void
  simpleCard?: boolean
}

export const ActivityList = observer(
  ({ activities, refreshActivities, getActivities, onRefresh, simpleCard, ...rest }: ActivityListProps) => {
    // With none of the three callbacks this is undefined, and the list gets no refresher.
    const canRefresh = refreshActivities || getActivities || onRefresh
    const refresh = () => {
      // A missing `refreshActivities` gives undefined, so `getActivities` runs. Nothing is
      // awaited: a returned promise counts as true, whatever it resolves to.
      if (!refreshActivities?.()) getActivities?.()
      onRefresh?.()
    }
    return (
      <List
        data={activities}
        renderItem={({ item }) => (
          <ActivityCard activity={item} simple={simpleCard} marginHorizontal="listItemPadding" />
        )}
        getItemType={({ hasExpired }) => (hasExpired ? "inactive-activity-card" : undefined)}
        refresher={canRefresh && refresh}
        emptyState={{ icon: "ticket", tx: "empty-state.generic" }}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        {...rest}
      />
    )
  },
)
