import { Time } from "@/utils/Time"

import { useData } from "./useData"
import { usePost } from "./usePost"

/** Keeps an open thread fresh: others may be writing in it. */
export const usePostWithComments = (postKey: string) => {
  const result = usePost(postKey, {
    refreshOnFocusInterval: 10 * Time.SECOND,
    refreshInterval: 2 * Time.MINUTE,
  })
  const { post } = result
  useData({
    fetcher: post && (() => post.getComments(true)),
    dataKeys: postKey,
    refreshOnFocusInterval: 0,
    refreshInterval: 10 * Time.SECOND,
  })
  return result
}
