import { fileMapper } from "../file/fileMapper"
import { listMapper } from "../listMapper"
import { partialPostMapper, type PostDto } from "./partialPostMapper"

const filesOf = (dtos: readonly PostDto[]) =>
  listMapper(
    fileMapper,
    dtos.flatMap((dto) => dto?.files ?? []),
  )

/** Maps posts, and the files that they refer to, which have to be stored first. */
export const postsReducer = <Post>(dtos: readonly PostDto[], mapper: (dto: PostDto) => Post) => ({
  files: filesOf(dtos),
  posts: dtos.map(mapper),
})

/** The body of each request for a list of posts. */
export const postListMapper = (dtos: readonly PostDto[]) => ({
  files: filesOf(dtos),
  posts: listMapper(partialPostMapper, dtos),
  /** Those that can't be read count as well: the page was full with them. */
  receivedCount: dtos.length,
})
