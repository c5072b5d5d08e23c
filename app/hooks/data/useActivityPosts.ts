import { useActivity } from "./useActivity"
import { usePostList } from "./usePostList"

/** Nothing while the activity itself is missing. */
export const useActivityPosts = (activityKey: string) => {
  const { activity } = useActivity(activityKey)
  const list = usePostList(activity)
  return activity && list && { activity, ...list }
}
