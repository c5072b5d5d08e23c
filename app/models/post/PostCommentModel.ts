/*
 * Models a reply to a post and settles which text it shows when edits made here meet records from
 * the server. Edits go through createEdits, which is given the ways to read, show and send a text.
 * Whole records come in through setSelf, which asks the same edits what to keep. Both share the
 * last server time read, held in the closure and not in the snapshot.
 */
import { type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { editPostComment } from "@/services/api/post/editPostComment"
import { flagPostComment } from "@/services/api/post/flagPostComment"
import { logger } from "@/utils/logger/LoggerIndex"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction } from "../helpers/asyncAction"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { ReactionsModel } from "../reaction/ReactionsModel"
import { ActorModel } from "./ActorModel"
import { createEdits } from "./createEdits"
import { withMessage } from "./withMessage"

/**
 * The fields stand alone so that setSelf can take their snapshot type, which would otherwise
 * depend on the very model that defines setSelf.
 */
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
    // An edit here moves updatedAt as well, so the mark shows without a new load and goes again
    // when a refused edit puts the old time back.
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
    const read = () => ({ message: self.message, updatedAt: self.updatedAt.getTime() })
    const { edit, keep } = createEdits(self, {
      read,
      show: self.showText,
      // This time comes from the phone, so it must not find its way into latestRead.
      getFields: (message) => ({ message, updatedAt: Date.now() }),
      getRequest: (change) => editPostComment({ postKey: self.postKey, commentKey: self.key, ...change }),
      userAction: "edit_comment",
    })
    /** By the server's clock, which the phone's may differ from. */
    let latestRead = self.updatedAt.getTime()

    return {
      /** Takes over a record, but for a text that has been edited here since, or read later. */
      setSelf(snapshot: PostCommentSnapshot) {
        const received = { message: snapshot.message, updatedAt: Number(snapshot.updatedAt) }
        // A reply written here starts with the phone's times. The server's record of it has
        // another createdAt, and as the two clocks can't be compared, it doesn't count as older.
        const isSameRecord = Number(snapshot.createdAt) === self.createdAt.getTime()
        const isOlder = isSameRecord && received.updatedAt < latestRead
        if (!isOlder) latestRead = received.updatedAt
        // An older record leaves text and time as they are. A newer one goes through keep, where
        // an edit made here may still win.
        applyCheckedSnapshot(self, {
          ...snapshot,
          ...(isOlder ? read() : keep(received)),
          reactions: self.reactions.keep(snapshot.reactions),
        })
      },
      edit,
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
