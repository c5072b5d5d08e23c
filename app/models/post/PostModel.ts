import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { openShareSheet } from "@/platform/share/openShareSheet"
import type { ActorReference } from "@/services/api/post/ActorReference"
import { createSingleSender } from "@/services/api/createSingleSender"
import { createPostComment } from "@/services/api/post/createPostComment"
import { editPost } from "@/services/api/post/editPost"
import { findPostComment } from "@/services/api/post/findPostComment"
import { flagPost } from "@/services/api/post/flagPost"
import { getPost } from "@/services/api/post/getPost"
import { subscribePost } from "@/services/api/post/subscribePost"
import { unsubscribePost } from "@/services/api/post/unsubscribePost"
import { logger } from "@/utils/logger/LoggerIndex"
import { createLink } from "@/utils/navigation/links/createLink"

import { FileModel } from "../file/FileModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createOptimisticChanges } from "../helpers/createOptimisticChanges"
import { createToggle } from "../helpers/createToggle"
import { pressClock } from "../helpers/pressClock"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { sendToggles } from "../helpers/sendToggles"
import { type RequestOutcome, status } from "../helpers/status"
import { ReactionsModel } from "../reaction/ReactionsModel"
import type { ImageSource } from "../value/ImageSourceModel"
import { ActorModel } from "./ActorModel"
import { isOwnText } from "./isOwnText"
import { PostTargetModel } from "./PostTargetModel"
import { PostThreadModel } from "./PostThreadModel"
import { withMessage } from "./withMessage"

type CommentResult = Awaited<ReturnType<ReturnType<typeof createPostComment>>>

/** Whether the newest comment stands on top, and the post below. */
export const invertPostCommentsList = false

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
    get images(): ImageSource[] {
      return self.files.map(({ image }) => image)
    },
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
  .actions((self) => ({
    toggleLocalSubscription() {
      self.subscribed = !self.subscribed
    },
  }))
  .actions((self) => {
    const edits = createOptimisticChanges<{ message: string }>()
    const subscriptionToggle = createToggle(() => self.subscribed, self.toggleLocalSubscription)
    let latestSwitch = 0
    const sendCommentOnce = createSingleSender<CommentResult>()
    const sendEditOnce = createSingleSender<{ kind: string }>()

    const switchTo = (subscribed: boolean) =>
      asyncAction(self, function* (): Flow {
        const currentSwitch = ++latestSwitch
        self.subscribed = subscribed
        self.subscribeStatus = "pending"
        const request = (subscribed ? subscribePost : unsubscribePost)(self.key)
        const isTaken: boolean = yield sendToggles(self, [subscriptionToggle], subscribed, request)
        if (currentSwitch === latestSwitch) self.subscribeStatus = isTaken ? "done" : "error"
        if (!isTaken) return
        logger.recordUserAction(subscribed ? "subscribe_post" : "unsubscribe_post", self.key, self.loggermeta)
      })

    return {
      /** Takes over a record, but for what the user has changed here since. Its first comment isn't needed. */
      setSelf(snapshot: PostSnapshot) {
        const held = getSnapshot(self)
        const isBeforeOwnComment = pressClock.isBefore(self.latestCreation)
        const { commentCount } = isBeforeOwnComment ? held : snapshot
        // Lists don't tell.
        const subscribed = (isBeforeOwnComment ? undefined : snapshot.subscribed) ?? held.subscribed
        applyCheckedSnapshot(self, {
          ...snapshot,
          commentCount,
          comments: held.comments,
          message: edits.isAhead() ? held.message : snapshot.message,
          reactions: self.reactions.keep(snapshot.reactions),
          subscribed: subscriptionToggle.keep(subscribed),
        })
      },
      /** Tells how it went as soon as the server has the comment. */
      createComment: asyncAction(
        self,
        function* (message: string, actor: ActorReference): Flow<RequestOutcome> {
          const sentAt = Date.now()
          const isSent = isOwnText(message, self.account?.uid)
          const request = sendCommentOnce(
            message,
            createPostComment({ postKey: self.key, message, actor }),
            findPostComment(self.key, self.latestComment?.key, isSent),
          )
          return yield* runRequest(self, "createComment", request, ({ commentKey }) => {
            self.addOwnComment(commentKey, message, (sentAt + Date.now()) / 2)
            void self.getCommentsAfter(commentKey)
            logger.recordUserAction("create_comment", self.key, self.loggermeta)
          })
        },
      ),
      /** Shows at once. */
      edit: asyncAction(self, function* (message: string, actor: ActorReference): Flow<RequestOutcome> {
        const end = edits.open({ message: self.message }, { message })
        self.message = message
        const request = sendEditOnce(
          message,
          editPost({ postKey: self.key, message, actor }),
          async (client) => {
            const result = await getPost(self.key)(client)
            return result.kind !== "ok" || result.posts[0]?.message === message ? result : undefined
          },
        )
        const outcome = yield* runRequest(self, "edit", request)
        Object.assign(self, end(outcome === "done"))
        if (outcome === "done") logger.recordUserAction("edit_post", self.key, self.loggermeta)
        return outcome
      }),
      flag: asyncAction(self, () =>
        runRequest(self, "flag", flagPost(self.key), () =>
          logger.recordUserAction("flag_post", self.key, self.loggermeta),
        ),
      ),
      subscribe: switchTo(true),
      unsubscribe: switchTo(false),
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
          if (isShared) void logger.analytics.logSharePost(key, method)
        } catch (error) {
          logger.error(error, `Error while sharing post ${key}`)
        }
      }),
    }
  })
  .actions((self) => ({
    /** Shows at once. */
    toggleSubscription: (): Promise<void> => (self.subscribed ? self.unsubscribe() : self.subscribe()),
  }))

export interface Post extends Instance<typeof PostModel> {}
