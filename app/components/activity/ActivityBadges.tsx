import { observer } from "mobx-react-lite"
import { Badge } from "@/components/badge/Badge"
import { Box } from "@/components/box/Box"
import type { Activity } from "@/models/activity/ActivityModel"

/** What tickets cost and how their sale stands. That it is all over comes first. */
export const ActivityBadges = observer(({ activity }: { activity: Activity }) => {
  const { statusBadge, priceLabel, hasExpired } = activity
  const status = statusBadge && <Badge {...statusBadge} />
  return (
    <Box flexDirection="row" gap="relatedContentMargin">
      {hasExpired && status}
      {priceLabel ? <Badge label={priceLabel} /> : null}
      {!hasExpired && status}
    </Box>
  )
})
