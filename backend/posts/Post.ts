import type { FileType } from "../../app/services/api/file/fileTypes"
import type { Image } from "../pictures/image"
import type { Actor } from "./Actor"

export const reactionTypes = ["thumbs_up", "fire", "red_heart", "party_popper"] as const

export type ReactionType = (typeof reactionTypes)[number]
export type Reaction = { actor: Actor; type: ReactionType }

/** What posts and comments have in common. */
export type Entry = {
  actor: Actor
  createdAt: number
  message: string
  /** The oldest first, one from each actor. */
  reactions: Reaction[]
  /** The keys of the users who reported it. */
  flaggedBy: Set<string>
}

export type Comment = Entry & { postCommentKey: string; updatedAt: number }

export type PostFile = { fileKey: string; mimeType: FileType; index: number; type: "image"; image: Image }

export type Post = Entry & {
  postKey: string
  target: { type: "activity" | "department" | "company"; key: string }
  files: PostFile[]
  /** The oldest first. */
  comments: Comment[]
  /** The keys of the users who are told about new comments. */
  subscribers: Set<string>
}

export const newEntry = (actor: Actor, message: string): Entry => ({
  actor,
  message,
  createdAt: Date.now(),
  reactions: [],
  flaggedBy: new Set(),
})
