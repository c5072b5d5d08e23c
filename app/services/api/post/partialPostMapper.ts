/*
 * Maps a post from the server to the form that lists use. Author, target, reactions and first
 * comment go through mappers of their own, while files are reduced to their keys: `postsReducer`
 * and `postListMapper` map the files themselves.
 */
import type { FileDto } from "../file/fileMapper"
import { optionalMapper } from "../optionalMapper"
import { type ReactionsDto, reactionsMapper } from "../reaction/reactionsMapper"
import { requiredText } from "../requiredText"
import { type ActorDto, actorMapper } from "./actorMapper"
import { partialPostCommentMapper, type PostCommentDto } from "./partialPostCommentMapper"
import { type PostTargetDto, postTargetMapper } from "./postTargetMapper"

/** Times are milliseconds since 1970. */
export type PostDto = {
  postKey: string
  postCommentCount: number
  actor: ActorDto
  createdAt: number
  message: string
  reactions: ReactionsDto
  target: PostTargetDto
  files?: FileDto[] | null
  firstPostComment: PostCommentDto | null
  /**
   * Not copied by `partialPostMapper`; `postMapper` adds it as `subscribed`.
   */
  isSubscribed: boolean
}

/** A post as lists have it. They don't know whether the user follows it. */
export const partialPostMapper = (dto: PostDto) => {
  // Comes first because the comment and the reactions need it.
  const key = requiredText(dto.postKey, "postKey")
  // At most this one comment is brought along: a post with a `postCommentCount` of 3 still has a
  // single entry in `comments`, under that comment's key.
  const firstComment = optionalMapper(partialPostCommentMapper(key))(dto.firstPostComment)
  return {
    key,
    author: actorMapper(dto.actor),
    commentCount: dto.postCommentCount,
    comments: firstComment ? { [firstComment.key]: firstComment } : {},
    createdAt: dto.createdAt,
    files: dto.files?.map(({ fileKey }) => fileKey) ?? [],
    lastCommentedAt: null,
    message: dto.message,
    reactions: reactionsMapper({ type: "post", key })(dto.reactions),
    target: postTargetMapper(dto.target),
  }
}
