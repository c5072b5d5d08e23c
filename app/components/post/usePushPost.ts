/*
 * Turns a post's target into a navigation call: the type picks the route and the name under which
 * the target's key is passed.
 */
import type { Post } from "@/models/post/PostModel"
import { assertUnreachable } from "@/utils/assertUnreachable"
import { usePush } from "@/utils/navigation/usePush"

/** Gives a function that opens a post with its thread. */
export const usePushPost = ({ key: postKey, target: { key, type } }: Post) => {
  // Hooks must run while rendering, so `push` is fetched here and not on the press.
  const push = usePush()
  return () => {
    switch (type) {
      case "activity":
        return push("activityPost", { postKey, activityKey: key })
      case "company":
        return push("companyPost", { postKey, companyKey: key })
      case "department":
        return push("departmentPost", { postKey, departmentKey: key })
      default:
        assertUnreachable(type)
    }
  }
}
