import { usePost } from "./usePost"

/** A comment is loaded with its post. Nothing while the post lacks it. */
export const usePostComment = (postKey: string, commentKey: string) => {
  const result = usePost(postKey)
  return { ...result, comment: result.post?.commentByKey(commentKey) }
}
