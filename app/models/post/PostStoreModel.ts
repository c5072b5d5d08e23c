import { types } from "mobx-state-tree"

import { getPost } from "@/services/api/post/getPost"

import { addToMap } from "../helpers/addToMap"
import { asyncAction } from "../helpers/asyncAction"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRootStore } from "../helpers/withRootStore"
import { type Post, PostModel, type PostSnapshot } from "./PostModel"

/** Every post that the app has come across. Activities, departments and the feed refer to them by key. */
export const PostStoreModel = types
  .model("PostStore", { posts: types.map(PostModel) })
  .volatile(status("getPost"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    postByKey(key: string): Post | undefined {
      return self.posts.get(key)
    },
  }))
  .actions((self) => ({
    /** Their files have to be stored before. */
    addPosts(posts: readonly PostSnapshot[]) {
      posts.forEach((post) => addToMap(self.posts, post))
    },
  }))
  .actions((self) => ({
    getPost: asyncAction(self, (key: string) =>
      runRequest(self, "getPost", getPost(key), ({ files, posts }) => {
        self.rootStore.fileStore.addFiles(files)
        self.addPosts(posts)
      }),
    ),
  }))
