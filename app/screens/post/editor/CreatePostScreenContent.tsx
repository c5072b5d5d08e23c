/*
 * Shows the editor for a new post in an activity, with uploads disabled. Unsent text is kept per
 * activity object.
 */
import { Screen } from "@/components/ComponentsIndex"
import type { Activity } from "@/models/ModelsIndex"
import { PostEditor } from "@/modules/ModulesIndex"
import { useViewLogger } from "@/utils/logger/useViewLogger"
import { useNewMessage } from "./useNewMessage"

export const CreatePostScreenContent = ({ activity }: { activity: Activity }) => {
  useViewLogger("create_post", activity.key, activity.loggerMeta)
  // createPost is handed over without its object, so it has to work without "this".
  return (
    <Screen>
      <PostEditor disableUpload {...useNewMessage(activity, activity.createPost)} />
    </Screen>
  )
}
