/*
 * Builds the menu in the header of a post about an activity. Each entry either opens another
 * screen and records that, or calls a method of the post model and drops its promise. As an
 * observer it builds the entries anew when the subscription or the right to edit changes.
 */
import { observer } from "mobx-react-lite"
import { type ActionItem, CoverImageHeaderActions } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import type { Activity } from "@/models/ModelsIndex"
import type { Post } from "@/models/post/PostModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"

/** A switch has the same name in both states. */
const getBell = (post: Post): ActionItem => ({
  "aria-label": translate("accessibility.notifications"),
  icon: post.subscribed ? "bell-alert" : "bell",
  tx: post.subscribed
    ? "post-detail-screen.action.unsubscribe-notifications"
    : "post-detail-screen.action.subscribe-notifications",
  toggled: post.subscribed,
  onPress: () => void post.toggleSubscription(),
})

/** What the user can do with a post about an activity. */
export const PostDetailActions = observer(({ activity, post }: { activity?: Activity; post: Post }) => {
  const push = usePush()
  // The ticket entry needs the activity's key, so without an activity there are no actions at all,
  // the bell included.
  if (!activity) return null

  const { key: postKey, canEdit, loggermeta } = post
  const edit: ActionItem = {
    icon: "pencil-square",
    tx: "posts.post-card.action.edit",
    excludeFromQuickActions: true,
    onPress: () => {
      push("editPost", { postKey })
      logger.recordUserAction("go_to_edit_post__post_detail", postKey, loggermeta)
    },
  }
  // The order here is the order handed to the header. The bell alone isn't excluded from the quick
  // actions. A post that can be edited gets five entries, with the pencil before the flag, any
  // other gets four.
  const items: ActionItem[] = [
    getBell(post),
    {
      icon: "ticket",
      tx: "post-detail-screen.action.go-to-event",
      excludeFromQuickActions: true,
      onPress: () => {
        push("activityDetail", { activityKey: activity.key })
        logger.recordUserAction("go_to_activity__post_detail", postKey, loggermeta)
      },
    },
    {
      icon: "clipboard",
      tx: "post-detail-screen.action.copy-to-clipboard",
      excludeFromQuickActions: true,
      onPress: () => void post.copy(),
    },
    ...(canEdit ? [edit] : []),
    {
      icon: "flag",
      tx: "posts.post-card.action.report",
      excludeFromQuickActions: true,
      onPress: () => void post.flag(),
    },
  ]
  return <CoverImageHeaderActions actions={{ items }} />
})
