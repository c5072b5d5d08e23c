/*
 * Connects the posts section to a department: its latest post is shown, and the two presses lead
 * to all posts or to that one.
 */
import { observer } from "mobx-react-lite"
import type { Department } from "@/models/ModelsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { PostsSection } from "./PostsSection"

export const DepartmentDetailPosts = observer(({ department }: { department: Department }) => {
  const push = usePush()
  // The latest post may be missing, in which case its press does nothing.
  const { key: departmentKey, latestPost } = department
  return (
    <PostsSection
      latestPost={latestPost}
      onViewAllPosts={() => push("departmentPosts", { departmentKey })}
      onViewLatestPost={() =>
        latestPost && push("departmentPost", { departmentKey, postKey: latestPost.key })
      }
    />
  )
})
