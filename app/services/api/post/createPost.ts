/*
 * Creates a post on an activity and returns its key with the files that the server made of the
 * uploads. The uploads must be there beforehand, as the post only names their keys.
 */
import { Time } from "@/utils/Time"

import { type FileDto, fileMapper } from "../file/fileMapper"
import type { HttpClient } from "../HttpClient"
import { listMapper } from "../listMapper"
import { readBody } from "../readBody"
import type { ActorReference } from "./ActorReference"

type NewPost = {
  actor: ActorReference
  fileUploadKeys: string[] | null
  message: string
  target: { type: "activity"; key: string }
}

type CreatedPostDto = { postKey: string; files?: FileDto[] | null }

/**
 * An answer without files, or with null, gives an empty list.
 */
const createPostMapper = ({ postKey, files }: CreatedPostDto) => ({
  postKey,
  files: listMapper(fileMapper, files ?? []),
})

export const createPost = (post: NewPost) => async (client: HttpClient) => {
  // The server works on the pictures before it answers.
  const response = await client.post<CreatedPostDto>("v5/posts", post, { timeout: 5 * Time.MINUTE })
  return readBody("POST v5/posts", response, createPostMapper)
}
