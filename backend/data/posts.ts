/*
 * Turns the seeds into full posts with keys, times, reactions, files and subscribers. Each call of
 * createPosts reads the clock and builds new posts, so ages count from that call.
 */
import { image } from "../pictures/image"
import { between, fraction, pick } from "../pictures/pick"
import type { Comment, Entry, Post, Reaction } from "../posts/Post"
import { newEntry, reactionTypes } from "../posts/Post"
import { user } from "../posts/Actor"
import { people } from "./people"
import type { PostSeed } from "./postSeeds"
import { postSeeds } from "./postSeeds"

const HOUR = 3600 * 1000

/**
 * Sorts a copy of people by a number drawn from seed and userKey and takes the first ones, so
 * nobody reacts twice; a count above the number of people gives one reaction each.
 */
const createReactions = (seed: string, count: number): Reaction[] =>
  people
    .toSorted((one, other) => fraction(seed + one.userKey) - fraction(seed + other.userKey))
    .slice(0, count)
    .map(({ userKey }) => ({ actor: user(userKey), type: pick(`${seed} ${userKey}`, reactionTypes) }))

const createPost = ({ key, by, on, hoursAgo, text, pictures = [], reactions, comments = [] }: PostSeed) => {
  const createdAt = Date.now() - hoursAgo * HOUR
  // The extra one leaves a gap after the last comment: 9 hours and two comments give 540 / 3 = 180
  // minutes, so they are written 6 and 3 hours ago.
  const minutes = (hoursAgo * 60) / (comments.length + 1)

  const createComment = ([actor, message]: NonNullable<PostSeed["comments"]>[number], index: number) => {
    const postCommentKey = `${key}-comment-${index + 1}`
    const writtenAt = Math.round(createdAt + (index + 1) * minutes * 60_000)
    return {
      ...newEntry(actor, message),
      postCommentKey,
      createdAt: writtenAt,
      updatedAt: writtenAt,
      reactions: createReactions(postCommentKey, Math.floor(between(postCommentKey, 0, 5))),
    } satisfies Comment
  }

  // newEntry is spread first, so that createdAt and the other fields below win over its values.
  return {
    ...newEntry(by, text),
    postKey: key,
    target: on,
    createdAt,
    reactions: createReactions(key, reactions),
    files: pictures.map((picture, index) => ({
      fileKey: `${key}-picture-${index + 1}`,
      mimeType: "image/png",
      index,
      type: "image" as const,
      image: image("landscape", picture),
    })),
    comments: comments.map(createComment),
    subscribers: new Set(
      [by, ...comments.map(([actor]) => actor)].filter(({ type }) => type === "user").map(({ key }) => key),
    ),
  } satisfies Post & Entry
}

export const createPosts = (): Post[] => postSeeds.map(createPost)
