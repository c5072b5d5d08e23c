import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import type { ActorReference } from "@/services/api/post/ActorReference"
import { editPostComment } from "@/services/api/post/editPostComment"
import { flagPostComment } from "@/services/api/post/flagPostComment"
import { logger } from "@/utils/logger/LoggerIndex"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createOptimisticChanges } from "../helpers/createOptimisticChanges"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { type RequestOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { ReactionsModel } from "../reaction/ReactionsModel"
import { ActorModel } from "./ActorModel"
import { withMessage } from "./withMessage"

const PostCommentFieldsModel = types.model("PostComment", {
  key: types.identifier,
  postKey: types.string,
  /** None once the account has been deleted. */
  author: types.maybeNull(ActorModel),
  createdAt: types.Date,
  message: types.string,
  reactions: ReactionsModel,
  updatedAt: types.Date,
})

export type PostCommentSnapshot = SnapshotIn<typeof PostCommentFieldsModel>

/** A reply to a post. */
export const PostCommentModel = PostCommentFieldsModel.volatile(status("edit"))
  .volatile(status("flag"))
  .extend(withEnvironment)
  .extend(withMessage)
  .views((self) => ({
    get isEdited(): boolean {
      return self.createdAt.getTime() !== self.updatedAt.getTime()
    },
    get loggermeta() {
      return {
        comment_key: self.key,
        author_key: self.author?.key ?? null,
        author_type: self.author?.type ?? null,
        created_at: self.createdAt.getTime(),
        message_length: self.message.length,
        post_key: self.postKey,
        updated_at: self.updatedAt.getTime(),
      }
    },
  }))
  .actions((self) => {
    const changes = createOptimisticChanges<{ message: string; updatedAt: Date }>()

    /** The record was written before the last edit that shows here. */
    const isOlder = ({ createdAt, updatedAt }: PostCommentSnapshot) =>
      Number(createdAt) === self.createdAt.getTime() && Number(updatedAt) < self.updatedAt.getTime()

    return {
      /** Takes over a record, but for a text that has been edited here since. */
      setSelf(snapshot: PostCommentSnapshot) {
        const { message, updatedAt } = changes.isAhead() || isOlder(snapshot) ? self : snapshot
        const reactions = self.reactions.keep(snapshot.reactions)
        applyCheckedSnapshot(self, { ...snapshot, message, updatedAt: Number(updatedAt), reactions })
      },
      /** Shows at once. */
      edit: asyncAction(self, function* (message: string, actor: ActorReference): Flow<RequestOutcome> {
        const { key: commentKey, postKey, updatedAt } = self
        const fields = { message, updatedAt: new Date() }
        const end = changes.open({ message: self.message, updatedAt }, fields)
        Object.assign(self, fields)

        const request = editPostComment({ postKey, commentKey, message, actor })
        const outcome = yield* runRequest(self, "edit", request)
        Object.assign(self, end(outcome === "done"))
        if (outcome === "done") logger.recordUserAction("edit_comment", commentKey, self.loggermeta)
        return outcome
      }),
      flag: asyncAction(self, () =>
        runRequest(self, "flag", flagPostComment(self.postKey, self.key), () =>
          logger.recordUserAction("flag_comment", self.key, self.loggermeta),
        ),
      ),
      resetEditStatus: () => resetStatus(self, "edit"),
      resetFlagStatus: () => resetStatus(self, "flag"),
    }
  })

export interface PostComment extends Instance<typeof PostCommentModel> {}
