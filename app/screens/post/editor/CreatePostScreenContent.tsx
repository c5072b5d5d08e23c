import { Screen } from "@/components/ComponentsIndex"
import type { Activity } from "@/models/ModelsIndex"
import { PostEditor } from "@/modules/ModulesIndex"
import { useViewLogger } from "@/utils/logger/useViewLogger"

export const CreatePostScreenContent = ({ activity }: { activity: Activity }) => {
  useViewLogger("create_post", activity.key, activity.loggerMeta)
  return (
    <Screen>
      <PostEditor disableUpload onSubmit={activity.createPost} />
    </Screen>
  )
}
