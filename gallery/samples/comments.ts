/*
 * Fills a small store with the comments that the gallery shows, one for each case worth seeing.
 * Each entry goes through add, which completes a snapshot with defaults and hands back the live
 * node that the store keeps. The account and the settings sit beside the comments as frozen
 * objects, and the account's uid is also the author key of the student's own comment.
 */
import { types } from "mobx-state-tree"
import { PostCommentModel, type PostCommentSnapshot } from "@/models/post/PostCommentModel"
import { NO_REACTIONS, reactionsMapper } from "@/services/api/reaction/reactionsMapper"
import { Time } from "@/utils/Time"
import { sampleImages } from "./images"

/** Takes every request. */
const env = { api: { call: async () => ({ kind: "ok" }) } }

const thread = types
  .model({
    comments: types.map(PostCommentModel),
    accountService: types.frozen<object>(),
    settingsStore: types.frozen<object>(),
  })
  .actions((self) => ({
    add(key: string, message: string, fields: Partial<PostCommentSnapshot> = {}) {
      // Reads the size before the comment goes in, so each new one is seven minutes older than the
      // last: the first dates from 7 minutes ago, the second from 14.
      const createdAt = Date.now() - (self.comments.size + 1) * 7 * Time.MINUTE
      self.comments.put({
        key,
        postKey: "post",
        author: { key: "signe", name: "Signe Holm", type: "user", isAdmin: false, image: null },
        createdAt,
        updatedAt: createdAt,
        message,
        reactions: reactionsOf(key, {}),
        ...fields,
      })
      return self.comments.get(key)!
    },
  }))
  .create({ accountService: { account: { uid: "sample-student" } }, settingsStore: { language: "en" } }, env)

/**
 * Lays the given counts over NO_REACTIONS, so callers name only those that differ. The add action
 * mentions this constant further up, which works because the first comment is added after it has
 * been set.
 */
const reactionsOf = (key: string, counts: Partial<typeof NO_REACTIONS>) =>
  reactionsMapper({ type: "post_comment", key })({ ...NO_REACTIONS, ...counts })

/**
 * Copies a sample picture into a plain snapshot. A live mobx-state-tree node can have only one
 * parent, and these pictures go into several stores. The index must be from 0 to 4.
 */
export const imageOf = (index: number) => {
  const { blurHash, url } = sampleImages[index]!
  return { blurHash, url: { ...url } }
}

export const comments = {
  plain: thread.add("plain", "Count me in"),
  own: thread.add("own", "I'll bring the yellow umbrella, see https://umbrella.example/yellow.", {
    author: { key: "sample-student", name: "Ada Lindqvist", type: "user", isAdmin: false, image: imageOf(1) },
    updatedAt: Date.now(),
    reactions: reactionsOf("own", { self: "fire", fireCount: 2 }),
  }),
  "from a department": thread.add(
    "department",
    "Always. The other soup is the exception, and it is served only when somebody has won something, lost something or handed in a thesis.",
    {
      author: {
        key: "data",
        name: "The section for computer science and engineering in Fyrisvalla",
        type: "department",
        isAdmin: false,
        image: imageOf(3),
      },
      reactions: reactionsOf("department", {
        thumbsUpCount: 12,
        fireCount: 3,
        redHeartCount: 4,
        partyPopperCount: 1,
      }),
    },
  ),
  "with a long link": thread.add(
    "long",
    `See https://www.kivo.test/${"umbrella-".repeat(12)} before you buy one.`,
  ),
  "by a deleted user": thread.add("deleted", "You saved my winter, thank you!", { author: null }),
}
