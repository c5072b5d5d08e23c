/*
 * Loads one post by its key. Callers can set through `options` how often it is read again, as
 * `usePostWithComments` does with its two intervals.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { type LoadingOptions, useData } from "./useData"

export const usePost = (postKey: string, options?: LoadingOptions) => {
  const { getPost, postByKey, getPostStatus } = useStores().postStore
  const { data, getData, status } = useData({
    fetcher: getPost,
    dataKeys: postKey,
    getter: postByKey,
    status: getPostStatus,
    ...options,
  })
  return { post: data, getPost: getData, getPostStatus: status }
}
