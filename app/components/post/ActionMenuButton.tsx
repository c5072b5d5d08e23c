/*
 * Builds the menu of a post from what the user may do with it and opens it from an icon button.
 * Opening the menu and going to the editor are both recorded as user actions.
 */
import { observer } from "mobx-react-lite"
import { IconButton } from "@/components/button/IconButton"
import type { MenuItem } from "@/components/menu/MenuConfiguration"
import { useMenu } from "@/components/menu/useMenu"
import type { Post } from "@/models/post/PostModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePush } from "@/utils/navigation/usePush"

/** Opens the menu of a post's card. */
export const ActionMenuButton = observer(({ post }: { post: Post }) => {
  const push = usePush()
  const { key, canEdit, loggermeta } = post
  const edit: MenuItem = {
    icon: "pencil-square",
    tx: "posts.post-card.action.edit",
    onPress: () => {
      push("editPost", { postKey: key })
      logger.recordUserAction("go_to_edit_post__post_card", key, loggermeta)
    },
  }
  const report: MenuItem = {
    icon: "flag",
    tx: "posts.post-card.action.report",
    // void drops the result of flag, so the press handler returns nothing.
    onPress: () => void post.flag(),
  }
  // Report is there in both cases; edit comes first, but only while the post can be edited.
  const openMenu = useMenu({ items: canEdit ? [edit, report] : [report] })

  return (
    <IconButton
      name="ellipsis-vertical"
      onPress={() => {
        openMenu()
        logger.recordUserAction("open_post_card_menu", key, loggermeta)
      }}
    />
  )
})
