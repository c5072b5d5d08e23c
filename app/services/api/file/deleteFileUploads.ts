/*
 * Asks the server to delete uploads by their keys on behalf of an actor; as a put, the request
 * counts as repeatable.
 */
import type { HttpClient } from "../HttpClient"
import type { ActorReference } from "../post/ActorReference"
import { readOutcome } from "../readOutcome"

type Uploads = { fileUploadKeys: string[]; actor: ActorReference }

export const deleteFileUploads = (uploads: Uploads) => async (client: HttpClient) =>
  readOutcome(await client.put("/v5/posts/file-uploads/delete", uploads))
