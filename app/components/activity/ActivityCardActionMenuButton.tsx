/*
 * Draws the three-dot button that opens an activity's menu and records that it was opened.
 */
import { observer } from "mobx-react-lite"
import { IconButton } from "@/components/button/IconButton"
import { useMenu } from "@/components/menu/useMenu"
import type { Activity } from "@/models/activity/ActivityModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { useActivityMenuItems } from "./useActivityMenuItems"

/**
 * The items are built while this observer draws, so a change to an observable they read, such as
 * the saved state, builds them anew.
 */
export const ActivityCardActionMenuButton = observer(({ activity }: { activity: Activity }) => {
  const openMenu = useMenu({ items: useActivityMenuItems(activity) })
  return (
    <IconButton
      name="ellipsis-vertical"
      onPress={() => {
        openMenu()
        logger.recordUserAction("open_activity_card_menu", activity.key, activity.loggerMeta)
      }}
    />
  )
})
