/*
 * Shows up to three cards for a department's activities in a detail group. The list is filtered
 * before it is cut, and its length in between decides whether the link to the full list appears.
 * Without any upcoming activity the group still renders, with its title but no cards.
 */
import { observer } from "mobx-react-lite"
import { ActivityCard, DetailGroup } from "@/components/ComponentsIndex"
import type { DetailGroupProps } from "@/components/detail-group/DetailGroup"
import { useDepartmentActivities } from "@/hooks/HooksIndex"
import { fitCardToDetail } from "@/modules/details/fitCardToDetail"
import { usePush } from "@/utils/navigation/usePush"

const MAX_CARDS = 3

export type ActivitiesSectionProps = Omit<DetailGroupProps, "children"> & {
  departmentKey: string
  /** Is left out: the screen shows it already. */
  activityKey?: string
}

/** The first of a department's upcoming activities, with a way to all of them. */
export const ActivitiesSection = observer(
  ({
    departmentKey,
    activityKey,
    titleTx = "activity-detail.related-events-section.title",
    ...rest
  }: ActivitiesSectionProps) => {
    const push = usePush()
    const { activities } = useDepartmentActivities(departmentKey)
    // Of five activities, one being the given one and another expired, three remain: all are
    // shown, without a link. With no activityKey, only the expired ones drop out.
    const upcoming = activities.filter(({ key, hasExpired }) => key !== activityKey && !hasExpired)
    const shown = upcoming.slice(0, MAX_CARDS)

    return (
      <DetailGroup
        titleTx={titleTx}
        paddingTop="containerPaddingSm"
        RightElement={
          upcoming.length > MAX_CARDS && (
            <DetailGroup.ViewAll
              text="View all"
              onPress={() => push("departmentActivities", { departmentKey })}
            />
          )
        }
        {...rest}
      >
        {shown.map((activity, index) => (
          <ActivityCard key={activity.key} activity={activity} {...fitCardToDetail(index, shown.length)} />
        ))}
      </DetailGroup>
    )
  },
)
