import { useActivity } from "./useActivity"
import { usePostList } from "./usePostList"

/** No list while the activity itself is missing. */
export const useActivityPosts = (activityKey: string) => {
  const loaded = useActivity(activityKey)
  return { ...loaded, list: usePostList(loaded.activity) }
}
