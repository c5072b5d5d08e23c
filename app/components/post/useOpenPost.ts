import type { Post } from "@/models/post/PostModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { usePushPost } from "./usePushPost"

/** What a press on a post's card does. */
export const useOpenPost = (post: Post) => {
  const pushPost = usePushPost(post)
  return () => {
    pushPost()
    logger.recordUserAction("go_to_post__post_list", post.key, post.loggermeta)
  }
}
