/*
 * Builds the menu of an activity card, from seeing its posts to sharing it, with editing and
 * ticket scanning put first for administrators. Each item carries its own action, which moves to a
 * screen or calls the activity.
 */
import { useNavigation } from "@react-navigation/native"
import { ActionIcon } from "@/components/button/ActionIcon"
import type { MenuItem } from "@/components/menu/MenuConfiguration"
import type { Activity } from "@/models/activity/ActivityModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"

/** What can be done with an activity from its card. */
export const useActivityMenuItems = (activity: Activity): MenuItem[] => {
  const navigation = useNavigation()
  const push = usePush()
  // Read while drawing, so the component that calls this has to be an observer for the saved mark
  // to stay current.
  const { key, isSaved, accountIsAdministrator, postTarget, loggerMeta } = activity
  // Ties each recorded action to this activity, so that items pass only a name.
  const record = (name: string) => logger.recordUserAction(name, key, loggerMeta)

  const administration: MenuItem[] = [
    {
      icon: "pencil-square",
      tx: "activity-detail.action.edit-event",
      onPress: () => {
        // The path tells the dashboard which page to show: a key of "a1" gives
        // "activities/edit-activity/a1".
        navigation.navigate("studDash", { path: `activities/edit-activity/${key}` })
        record("go_to_edit_activity__activity_card")
      },
    },
    {
      icon: "qr-code",
      tx: "activity-detail.action.go-to-ticket-scanner",
      onPress: () => navigation.navigate("ticketScanner", { activityKey: key }),
    },
  ]
  // The order here is the order in the menu, and the test beside this hook compares it exactly.
  return [
    ...(accountIsAdministrator ? administration : []),
    {
      icon: "chat-bubble-left-right",
      tx: "activity-detail.action.see-posts",
      onPress: () => {
        push("activityPosts", { activityKey: key })
        record("go_to_activity_posts__activity_card")
      },
    },
    {
      icon: "chat-bubble-bottom-center-text",
      tx: "activity-detail.action.create-post",
      onPress: () => {
        push("createPost", { target: postTarget })
        record("go_to_create_post__activity_card")
      },
    },
    {
      icon: ActionIcon.Save,
      toggled: isSaved,
      tx: "activity-detail.action.save",
      // Called on the activity rather than taken out of it above, so the method keeps its object.
      onPress: () => void activity.toggleSaveActivity(),
    },
    {
      icon: ActionIcon.Share,
      tx: "activity-detail.action.share",
      onPress: () => void activity.share(),
    },
  ]
}
