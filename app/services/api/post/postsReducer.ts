import { fileMapper } from "../file/fileMapper"
import { partialPostMapper, type PostDto } from "./partialPostMapper"

/** Maps posts, and the files that they refer to, which have to be stored first. */
export const postsReducer = <Post>(dtos: readonly PostDto[], mapper: (dto: PostDto) => Post) => ({
  files: dtos.flatMap(({ files }) => files ?? []).map(fileMapper),
  posts: dtos.map(mapper),
})

/** The body of each request for a list of posts. */
export const postListMapper = (dtos: readonly PostDto[]) => postsReducer(dtos, partialPostMapper)
