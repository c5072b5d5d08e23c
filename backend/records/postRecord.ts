/*
 * Builds the records of posts and comments as one user sees them. Both share the same reaction
 * summary, and both resolve their actor through the actor records. A post also names its target,
 * which may be an activity or an organisation, and shows one comment in full beside the total.
 */
import type { PostCommentDto } from "../../app/services/api/post/partialPostCommentMapper"
import type { PostDto } from "../../app/services/api/post/partialPostMapper"
import type { State } from "../createState"
import type { Comment, Entry, Post, ReactionType } from "../posts/Post"
import { isSameActor, user } from "../posts/Actor"
import { activityByKey } from "./activityRecord"
import { actorRecord, organisationRecord } from "./actorRecord"

/**
 * The reactions are stored as one list with actors; here they become a count for each type plus
 * the user's own. With two fires and one thumbs up, fireCount is 2, thumbsUpCount 1 and the others
 * 0. self is null if the user hasn't reacted. A new reaction type needs its own count here.
 */
const reactionsRecord = (userKey: string, { reactions }: Entry) => {
  const count = (wanted: ReactionType) => reactions.filter(({ type }) => type === wanted).length
  return {
    self: reactions.find(({ actor }) => isSameActor(actor, user(userKey)))?.type ?? null,
    thumbsUpCount: count("thumbs_up"),
    fireCount: count("fire"),
    redHeartCount: count("red_heart"),
    partyPopperCount: count("party_popper"),
  }
}

export const commentRecord = (state: State, userKey: string, comment: Comment) => {
  const { postCommentKey, createdAt, updatedAt, message } = comment
  return {
    postCommentKey,
    actor: actorRecord(state, comment.actor),
    createdAt,
    updatedAt,
    message,
    reactions: reactionsRecord(userKey, comment),
  } satisfies PostCommentDto
}

/**
 * An activity is cut down to its key and title. It must still exist, so removing an activity that
 * posts point to would make those posts fail here.
 */
const targetRecord = (state: State, { type, key }: Post["target"]) => {
  if (type !== "activity") return organisationRecord(state, type, key)
  const { activityKey, title } = activityByKey(state, key)!
  return { type, activity: { activityKey, title } }
}

export const postRecord = (state: State, userKey: string, post: Post) => {
  const { postKey, createdAt, message, files, comments, subscribers } = post
  // The first stored comment is the one shown; a post without comments leaves this undefined,
  // which becomes null in the record.
  const [firstComment] = comments
  return {
    postKey,
    postCommentCount: comments.length,
    actor: actorRecord(state, post.actor),
    createdAt,
    message,
    reactions: reactionsRecord(userKey, post),
    target: targetRecord(state, post.target),
    files: files.length > 0 ? files : null,
    firstPostComment: firstComment ? commentRecord(state, userKey, firstComment) : null,
    isSubscribed: subscribers.has(userKey),
  } satisfies PostDto
}
