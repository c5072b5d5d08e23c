/*
 * Turns a comment as the server sends it into the app's own form, adding the key of its post,
 * which the record itself lacks.
 */
import { type ReactionsDto, reactionsMapper } from "../reaction/reactionsMapper"
import { requiredText } from "../requiredText"
import { type ActorDto, actorMapper } from "./actorMapper"

/** Times are milliseconds since 1970. */
export type PostCommentDto = {
  postCommentKey: string
  actor: ActorDto
  createdAt: number
  /** Later than `createdAt` once the comment has been edited. */
  updatedAt: number
  message: string
  reactions: ReactionsDto
}

/**
 * Takes the post's key first, which leaves a mapper of one record for `listMapper`. A comment key
 * that isn't a text throws.
 */
export const partialPostCommentMapper = (postKey: string) => (dto: PostCommentDto) => ({
  key: requiredText(dto.postCommentKey, "postCommentKey"),
  postKey,
  author: actorMapper(dto.actor),
  createdAt: dto.createdAt,
  message: dto.message,
  reactions: reactionsMapper({ type: "post_comment", key: dto.postCommentKey })(dto.reactions),
  updatedAt: dto.updatedAt,
})
