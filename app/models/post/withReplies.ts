/*
 * Sends a user's comments and subscription switches for one post and keeps them in step with
 * records that come in. Both go through sendAfter: a switch waits for the comments still open, and
 * a comment waits for the bell's answer. latestSwitch is shared by the two paths, so that an
 * answer can tell whether the user has pressed the bell since. Incoming records pass through
 * keepReplies, which decides field by field whether the record or the local state wins.
 */
import { getSnapshot, type Instance } from "mobx-state-tree"

import type { RequestFunction } from "@/services/api/ApiIndex"
import { createSingleSender } from "@/services/api/createSingleSender"
import type { ActorReference } from "@/services/api/post/ActorReference"
import { createPostComment } from "@/services/api/post/createPostComment"
import { findPostComment } from "@/services/api/post/findPostComment"
import { subscribePost } from "@/services/api/post/subscribePost"
import { unsubscribePost } from "@/services/api/post/unsubscribePost"
import { logger } from "@/utils/logger/LoggerIndex"

import { asOpenChange } from "../helpers/asOpenChange"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createOpenAnswers } from "../helpers/createOpenAnswers"
import { createToggle } from "../helpers/createToggle"
import { pressClock } from "../helpers/pressClock"
import { runRequest } from "../helpers/runRequest"
import { sendToggles } from "../helpers/sendToggles"
import type { OperationState, RequestOutcome } from "../helpers/status"
import { isOwnText } from "./isOwnText"
import type { PostThreadModel } from "./PostThreadModel"

type CommentResult = Awaited<ReturnType<ReturnType<typeof createPostComment>>>

type Self = Instance<typeof PostThreadModel> &
  OperationState<"createComment"> &
  OperationState<"subscribe"> & { loggermeta: Record<string, unknown> }

/**
 * Holds a request back until an earlier promise has resolved. onSend runs after that wait, right
 * before the request goes out. If the earlier promise rejects, neither of them runs.
 */
const sendAfter =
  <Result>(earlier: Promise<unknown>, request: RequestFunction<Result>, onSend?: () => void) =>
  async (...call: Parameters<RequestFunction<Result>>) => {
    await earlier
    onSend?.()
    return request(...call)
  }

/**
 * What the user writes below a post, and the bell that tells them of others' answers. As a comment may switch that on,
 * the server gets both in the order in which the user has asked for them.
 */
export const withReplies = (self: Self) => {
  const bell = createToggle(() => self.subscribed, self.toggleLocalSubscription)
  let latestSwitch = 0
  const sendOnce = createSingleSender<CommentResult>()
  const openComments = createOpenAnswers()

  const switchTo = (subscribed: boolean) =>
    asyncAction(self, function* (): Flow {
      // Only the newest press may settle the status. With subscribe as 1 and unsubscribe as 2, the
      // answer to 1 finds latestSwitch at 2 and leaves the status to the second.
      const currentSwitch = ++latestSwitch
      self.subscribed = subscribed
      self.subscribeStatus = "pending"
      const request = (subscribed ? subscribePost : unsubscribePost)(self.key)
      const inOrder = sendAfter(openComments.allAnswered(), request)
      const isTaken: boolean = yield sendToggles(self, [bell], subscribed, inOrder)
      if (currentSwitch === latestSwitch) self.subscribeStatus = isTaken ? "done" : "error"
      if (!isTaken) return
      logger.recordUserAction(subscribed ? "subscribe_post" : "unsubscribe_post", self.key, self.loggermeta)
    })
  const subscribe = switchTo(true)
  const unsubscribe = switchTo(false)

  const sendComment = asyncAction(
    self,
    function* (message: string, actor: ActorReference): Flow<RequestOutcome> {
      const sentAt = Date.now()
      // Taken before sending, so that the count goes up only for a key that wasn't held yet. The
      // lookup for an earlier sending may come back with a comment that is already here.
      const heldKeys = new Set(self.comments.keys())
      // If the user presses the bell while the comment is on its way, latestSwitch moves on and
      // the automatic subscription below leaves their choice alone.
      const currentSwitch = latestSwitch
      const request = sendOnce(
        message,
        createPostComment({ postKey: self.key, message, actor }),
        findPostComment(self.key, self.latestComment?.key, isOwnText(message, self.account?.uid)),
      )
      const inOrder = sendAfter(bell.answered, request, bell.doubt)
      return yield* runRequest(self, "createComment", asOpenChange(inOrder), ({ commentKey }) => {
        // The creation time is estimated as the middle between sending and answer: sent at 1000
        // and answered at 1400 gives 1200.
        self.addOwnComment(commentKey, message, (sentAt + Date.now()) / 2)
        if (!heldKeys.has(commentKey)) self.commentCount += 1
        if (self.account?.enableAutoSubscribeToPost) {
          bell.doubt(true)
          if (currentSwitch === latestSwitch) self.subscribed = true
        }
        // Not awaited, so the outcome of the comment doesn't depend on reading the ones after it.
        void self.getCommentsAfter(commentKey)
        logger.recordUserAction("create_comment", self.key, self.loggermeta)
      })
    },
  )

  return {
    views: {
      /** What a record that comes in leaves as it is. Its first comment isn't needed. */
      keepReplies(snapshot: { commentCount: number; subscribed?: boolean }) {
        const isBeforeOwnComment = pressClock.isBefore(self.latestCreation)
        // Nobody can tell whether it includes a comment that is on its way.
        const isCounted = !isBeforeOwnComment && openComments.isEmpty()
        // Lists don't tell.
        const subscribed = (isBeforeOwnComment ? undefined : snapshot.subscribed) ?? self.subscribed
        // With 6 comments here and 5 in a record from before the user's own, the count stays 6.
        // The held comments stay in either case.
        return {
          commentCount: isCounted ? snapshot.commentCount : self.commentCount,
          comments: getSnapshot(self.comments),
          subscribed: bell.keep(subscribed),
        }
      },
    },
    actions: {
      /** Tells how it went as soon as the server has the comment. */
      createComment(message: string, actor: ActorReference) {
        const answer = sendComment(message, actor)
        openComments.add(answer)
        return answer
      },
      subscribe,
      unsubscribe,
      /** Shows at once. */
      toggleSubscription: (): Promise<void> => (self.subscribed ? unsubscribe() : subscribe()),
    },
  }
}
