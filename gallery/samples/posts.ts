/*
 * Fills a store with posts for the gallery, from a plain one to one with files, comments and a
 * long target name. The add action lays a post's own fields over shared defaults and returns the
 * node that the store keeps. Files sit in the same tree as the posts, which name them by key, so
 * both have to be there together.
 */
import { types } from "mobx-state-tree"
import { FileModel } from "@/models/file/FileModel"
import { PostModel, type PostSnapshot } from "@/models/post/PostModel"
import { NO_REACTIONS, reactionsMapper } from "@/services/api/reaction/reactionsMapper"
import { Time } from "@/utils/Time"
import { imageOf } from "./comments"

/** Takes every request. */
const env = { api: { call: async () => ({ kind: "ok" }) } }

/**
 * The constant type keeps "user" as a literal instead of any string. The comment further down
 * spreads this author and replaces the key, name and image.
 */
const signe = { key: "signe", name: "Signe Holm", type: "user", isAdmin: false, image: imageOf(1) } as const
const spring = { key: "ball", name: "The spring ball", type: "activity", image: null } as const
/**
 * One number sets two counts: 12 gives twelve thumbs up and twelve fires, and 0 leaves the post
 * without reactions.
 */
const reactionsOf = (key: string, thumbsUpCount: number) =>
  reactionsMapper({ type: "post", key })({ ...NO_REACTIONS, thumbsUpCount, fireCount: thumbsUpCount })

const store = types
  .model({
    files: types.map(FileModel),
    posts: types.map(PostModel),
    accountService: types.frozen<object>(),
    settingsStore: types.frozen<object>(),
  })
  .actions((self) => ({
    // Fields come last, so they win over the defaults: author null gives a post whose author is
    // gone, and a target replaces the spring ball as a whole.
    add(key: string, message: string, reactionCount = 0, fields: Partial<PostSnapshot> = {}) {
      const post = {
        key,
        message,
        author: signe,
        commentCount: 0,
        createdAt: Date.now() - 3 * Time.HOUR,
        lastCommentedAt: null,
        reactions: reactionsOf(key, reactionCount),
        target: spring,
        ...fields,
      }
      // For a map of models, put files the post under its identifier and returns the live node, so
      // a second post with the same key would update the first.
      return self.posts.put(post)
    },
  }))
  .create(
    {
      files: Object.fromEntries(
        [0, 2, 3].map((index) => [
          `file-${index}`,
          { fileKey: `file-${index}`, fileType: "image/png", image: imageOf(index), index, type: "image" },
        ]),
      ),
      accountService: { account: { uid: "sample-student" } },
      settingsStore: { language: "en" },
    },
    env,
  )

/**
 * A plain snapshot and not a node, so two posts can use it and each gets a node of its own.
 */
const comment = {
  key: "comment",
  postKey: "full",
  author: { ...signe, key: "otto", name: "Otto Bergström", image: null },
  createdAt: Date.now() - Time.HOUR,
  updatedAt: Date.now() - Time.HOUR,
  message: "I've lost one that looks just like it, but mine would never go to a ball without me.",
  reactions: reactionsMapper({ type: "post_comment", key: "comment" })(NO_REACTIONS),
}
/**
 * The count is larger than the number of comments held here, as when a post has loaded only some
 * of its comments.
 */
const thread = { commentCount: 3, comments: { comment } }

export const posts = [
  store.add("plain", "Who left a yellow umbrella?\n\nIt misses you."),
  store.add("deleted", "The first one to answer gets a muffin.", 4, { author: null }),
  store.add("commented", "Who left a yellow umbrella? ".repeat(9), 0, {
    ...thread,
    target: { key: "choir", name: "The choir", type: "department", image: null },
  }),
  store.add("full", "This is what it looked like last year.", 12, {
    ...thread,
    files: ["file-0", "file-2", "file-3"],
    target: {
      ...spring,
      name: "The traditional spring ball at the old observatory, with dinner, dancing and speeches",
    },
  }),
]
