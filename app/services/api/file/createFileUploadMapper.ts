/*
 * Describes a file to the server before its bytes are sent: fileType goes as mimeType and fileName
 * as name.
 */
import type { ActorReference } from "../post/ActorReference"
import type { FileType } from "./fileTypes"

type NewUpload = { actor: ActorReference; fileType: FileType; fileName: string }

export const createFileUploadMapper = ({ actor, fileType, fileName }: NewUpload) => ({
  actor,
  mimeType: fileType,
  name: fileName,
})
