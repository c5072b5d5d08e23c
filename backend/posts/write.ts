/*
 * Finds, writes and edits posts and comments and sets their reactions, all directly in the shared
 * state. The find functions throw instead of returning nothing, so callers can use the result at
 * once. Writers check the message before they build or store anything, so a refused message leaves
 * the state as it was. Whether the actor may speak for the signed-in user is not checked here.
 */
import { randomUUID } from "node:crypto"

import type { State } from "../createState"
import { ApiError, notFound } from "../server/ApiError"
import type { Actor } from "./Actor"
import { isSameActor } from "./Actor"
import type { Comment, Entry, Post, PostFile, ReactionType } from "./Post"
import { newEntry } from "./Post"

export const findPost = (state: State, key: string) => {
  const post = state.posts.find(({ postKey }) => postKey === key)
  if (!post) throw notFound("Post")
  return post
}

export const findComment = (post: Post, key: string) => {
  const comment = post.comments.find(({ postCommentKey }) => postCommentKey === key)
  if (!comment) throw notFound("Comment")
  return comment
}

/**
 * Spaces alone count as empty, but a message that passes is stored untrimmed.
 */
const checkMessage = (message: string) => {
  if (message.trim() === "") throw new ApiError(400, "The message is empty")
}

/** Who writes follows the thread from then on, unless their settings say otherwise. */
const subscribeWriter = (state: State, post: Post, { type, key }: Actor) => {
  // Departments and companies give false here and are never subscribed; neither is a user without
  // an account.
  const account = type === "user" && state.accounts.find(({ userKey }) => userKey === key)
  if (account && account.appSettings.enableAutoSubscribeToPost) post.subscribers.add(key)
}

export const writePost = (
  state: State,
  { actor, message, target, files }: Pick<Post, "actor" | "message" | "target"> & { files: PostFile[] },
) => {
  checkMessage(message)
  const post: Post = {
    ...newEntry(actor, message),
    postKey: randomUUID(),
    target,
    files,
    comments: [],
    subscribers: new Set(),
  }
  subscribeWriter(state, post, actor)
  state.posts.push(post)
  return post
}

/**
 * Takes a post that has already been found, and appends, which keeps the comments in order from
 * oldest to newest.
 */
export const writeComment = (state: State, post: Post, actor: Actor, message: string) => {
  checkMessage(message)
  const entry = newEntry(actor, message)
  // Takes updatedAt from the entry instead of the clock, so that both times are equal in a new
  // comment.
  const comment: Comment = { ...entry, postCommentKey: randomUUID(), updatedAt: entry.createdAt }
  subscribeWriter(state, post, actor)
  post.comments.push(comment)
  return comment
}

/**
 * Compares type and key with the stored author, and does so first, so others get the 403 even with
 * an empty message.
 */
export const editEntry = (entry: Entry, actor: Actor, message: string) => {
  if (!isSameActor(entry.actor, actor)) throw new ApiError(403, "Only its author can change this")
  checkMessage(message)
  entry.message = message
}

/** Posts and comments take reactions. */
export const findReactable = (state: State, { type, key }: { type: string; key: string }): Entry => {
  if (type === "post") return findPost(state, key)
  const comment =
    type === "post_comment" &&
    state.posts.flatMap(({ comments }) => comments).find(({ postCommentKey }) => postCommentKey === key)
  // An unknown type ends here as well as an unknown comment key; a missing post has already thrown
  // in findPost.
  if (!comment) throw notFound("Target")
  return comment
}

/** Nobody has more than one reaction: another one takes its place. */
export const setReaction = ({ reactions }: Entry, actor: Actor, type: ReactionType) => {
  const own = reactions.find((reaction) => isSameActor(reaction.actor, actor))
  // Changing the type in place keeps the reaction's position in the list; repeating the same type
  // leaves it as it is and does not remove it.
  if (own) own.type = type
  else reactions.push({ actor, type })
}
