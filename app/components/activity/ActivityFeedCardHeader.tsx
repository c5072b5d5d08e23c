/*
 * Fits an activity to the general feed card header: its main host's name and logo, how long ago it
 * was published and the menu button. Pressing the header opens the host's page.
 */
import { observer } from "mobx-react-lite"
import { FeedCardHeader } from "@/components/feed-card/FeedCardHeader"
import { translate } from "@/i18n/I18nIndex"
import type { Activity } from "@/models/activity/ActivityModel"
import { usePush } from "@/utils/navigation/usePush"
import { ActivityCardActionMenuButton } from "./ActivityCardActionMenuButton"

export const ActivityFeedCardHeader = observer(({ activity }: { activity: Activity }) => {
  const push = usePush()
  // The logo may be missing. The source is then undefined, and the fallback goes along for that
  // case.
  const { key, name, logo, avatarFallback } = activity.slimHost
  return (
    <FeedCardHeader
      name={name}
      avatar={{ source: logo?.get("sm"), fallback: avatarFallback, recyclingKey: key }}
      event={translate("home-feed-screen.card-title.event.published", { mockHostName: "" })}
      age={activity.timeSinceLabel}
      onPress={() => push("departmentDetail", { departmentKey: key })}
      menuButton={<ActivityCardActionMenuButton activity={activity} />}
    />
  )
})
