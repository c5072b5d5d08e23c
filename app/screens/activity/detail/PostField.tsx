/*
 * Draws a footer with the user's picture, a hint text and a send icon, all inside one Pressable.
 * No text is typed here: a press opens the "createPost" screen with the activity's `postTarget`.
 */
import { observer } from "mobx-react-lite"
import { Avatar, Icon, Pressable, ScreenFooter, Text } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useScreenActivity } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"

const AVATAR_SIZE = 24
/**
 * Widens the touch area by 16 on each side without changing the layout, since the row is little
 * taller than its picture.
 */
const TOUCH_MARGIN = 16

/** Looks like a field for a new post, and opens the editor. */
export const PostField = observer(() => {
  // The account may be undefined; the avatar then gets neither source nor fallback, and the row
  // still renders.
  const { account } = useStores().accountService
  const { postTarget } = useScreenActivity()
  const push = usePush()
  return (
    <ScreenFooter animation="disabled">
      <Pressable
        role="button"
        flexDirection="row"
        alignItems="center"
        gap="relatedContentMargin"
        hitSlop={TOUCH_MARGIN}
        onPress={() => push("createPost", { target: postTarget })}
      >
        <Avatar
          source={account?.profilePicture?.get("sm")}
          fallback={account?.avatarFallback}
          size={AVATAR_SIZE}
        />
        <Text tx="activity-detail.posts-section.create-post" color="textDisabled" flex={1} />
        <Icon name="paper-airplane" color="iconDisabled" />
      </Pressable>
    </ScreenFooter>
  )
})
PostField.displayName = "PostField"
