/*
 * Keeps one post as a tree node on top of a comment thread, which brings the key, the comments and
 * their paging. Records from the server enter through `setSelf`, which merges them with what the
 * user has changed here. Edits leave through `createEdits`, whose `keep` and `edit` come from one
 * call per post, so that a record arriving meanwhile can be weighed against them. Request statuses
 * are volatile and so stay out of snapshots.
 */
import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { openShareSheet } from "@/platform/share/openShareSheet"
import { createSingleSender } from "@/services/api/createSingleSender"
import { editPost } from "@/services/api/post/editPost"
import { flagPost } from "@/services/api/post/flagPost"
import { getPost } from "@/services/api/post/getPost"
import { logger } from "@/utils/logger/LoggerIndex"
import { createLink } from "@/utils/navigation/links/createLink"

import { FileModel } from "../file/FileModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { ReactionsModel } from "../reaction/ReactionsModel"
import type { ImageSource } from "../value/ImageSourceModel"
import { ActorModel } from "./ActorModel"
import { createEdits } from "./createEdits"
import { PostTargetModel } from "./PostTargetModel"
import { PostThreadModel } from "./PostThreadModel"
import { withMessage } from "./withMessage"
import { withReplies } from "./withReplies"

/** Whether the newest comment stands on top, and the post below. */
export const invertPostCommentsList = false

/**
 * The stored fields stand apart from views and actions so that `PostSnapshot` can be derived from
 * them. Taken from `PostModel`, the type would refer to itself through the parameter of `setSelf`.
 */
const PostFieldsModel = PostThreadModel.named("Post").props({
  /** None once the account has been deleted. */
  author: types.maybeNull(ActorModel),
  createdAt: types.Date,
  lastCommentedAt: types.maybeNull(types.Date),
  message: types.string,
  reactions: ReactionsModel,
  target: PostTargetModel,
  files: types.array(types.safeReference(FileModel, { acceptsUndefined: false })),
})

export type PostSnapshot = SnapshotIn<typeof PostFieldsModel>

/** A short text, maybe with pictures, about an activity, a department or a company. */
export const PostModel = PostFieldsModel.volatile(status("createComment"))
  .volatile(status("edit"))
  .volatile(status("flag"))
  .volatile(status("subscribe"))
  .extend(withMessage)
  .views((self) => ({
    get hasImages(): boolean {
      return self.files.length > 0
    },
    // A file that leaves the tree drops out of the array, since its reference doesn't accept
    // undefined, so no entry needs a check here.
    get images(): ImageSource[] {
      return self.files.map(({ image }) => image)
    },
    // With a null author, the three author values are undefined. Only the length of the message
    // goes in, not its text.
    get loggermeta() {
      return {
        post_key: self.key,
        post_author_key: self.author?.key,
        post_author_is_admin: self.author?.isAdmin,
        post_author_type: self.author?.type,
        post_comment_count: self.commentCount,
        post_created_at: self.createdAt.getTime(),
        post_last_commented_at: self.lastCommentedAt?.getTime() ?? null,
        post_message_length: self.message.length,
        post_target_key: self.target.key,
        post_target_type: self.target.type,
      }
    },
  }))
  .extend(withReplies)
  .actions((self) => {
    // Created once per post, as this initializer runs once for each node, so successive edits
    // share one sender.
    const sendEditOnce = createSingleSender<{ kind: string }>()
    const { edit, keep } = createEdits(self, {
      read: () => ({ message: self.message }),
      show: self.showText,
      getFields: (message) => ({ message }),
      getRequest: (change) =>
        sendEditOnce(change.message, editPost({ postKey: self.key, ...change }), async (client) => {
          const result = await getPost(self.key)(client)
          // Compares the text on the server with the one sent. If the edit was "B" and the server
          // holds "A", or returns no post, the result is undefined; if it holds "B", the read
          // counts as the answer. A failed read is passed on as it is.
          const isOther = result.kind === "ok" && result.posts[0]?.message !== change.message
          return isOther ? undefined : result
        }),
      userAction: "edit_post",
    })

    return {
      /** Takes over a record, but for what the user has changed here since. */
      setSelf(snapshot: PostSnapshot) {
        // Later spreads win, so the record has to come first. Placed last, it would put an older
        // text back over the one the user has just typed.
        applyCheckedSnapshot(self, {
          ...snapshot,
          ...self.keepReplies(snapshot),
          ...keep({ message: snapshot.message }),
          reactions: self.reactions.keep(snapshot.reactions),
        })
      },
      edit,
      flag: asyncAction(self, () =>
        runRequest(self, "flag", flagPost(self.key), () =>
          logger.recordUserAction("flag_post", self.key, self.loggermeta),
        ),
      ),
      resetEditStatus: () => resetStatus(self, "edit"),
      resetFlagStatus: () => resetStatus(self, "flag"),
      share: asyncAction(self, function* (): Flow {
        const { key, author, message, target } = self
        logger.log(`sharePost with key ${key}`)
        try {
          const socialMeta = { title: author?.name, descriptionText: message }
          const link: string = yield createLink({
            page: target.associatedPage,
            key,
            ownerKey: target.key,
            socialMeta,
          })
          const { isShared, method }: Awaited<ReturnType<typeof openShareSheet>> = yield openShareSheet(
            `Check out this post in Kivo: ${link}`,
          )
          // Closing the sheet without sharing records nothing. The analytics call isn't awaited,
          // so the action doesn't wait for it.
          if (isShared) void logger.analytics.logSharePost(key, method)
        } catch (error) {
          logger.error(error, `Error while sharing post ${key}`)
        }
      }),
    }
  })

export interface Post extends Instance<typeof PostModel> {}
