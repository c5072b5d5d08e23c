import type { PostCommentDto } from "./partialPostCommentMapper"
import type { PostDto } from "./partialPostMapper"
import { NO_REACTIONS } from "../reaction/reactionsMapper"

const author = (key: string) => ({
  type: "user" as const,
  user: { userKey: key, firstName: "Signe", lastName: "Holm", profilePicture: null },
})

/** For tests: what somebody else has replied to a post. */
export const postCommentDto = (fields: Partial<PostCommentDto> = {}): PostCommentDto => ({
  postCommentKey: "comment",
  actor: author("signe"),
  createdAt: 1000,
  updatedAt: 1000,
  message: "Count me in",
  reactions: NO_REACTIONS,
  ...fields,
})

/** For tests: what somebody else has written about an event. */
export const postDto = (fields: Partial<PostDto> = {}): PostDto => ({
  postKey: "post",
  postCommentCount: 0,
  actor: author("signe"),
  createdAt: 1000,
  message: "Who is coming?",
  reactions: NO_REACTIONS,
  target: { type: "activity", activity: { activityKey: "quiz", title: "Quiz" } },
  files: null,
  firstPostComment: null,
  isSubscribed: false,
  ...fields,
})
