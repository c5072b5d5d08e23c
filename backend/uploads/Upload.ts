import type { FileType } from "../../app/services/api/file/fileTypes"
import type { Image } from "../pictures/image"
import { imageFrom } from "../pictures/image"
import { OWN_ORIGIN } from "../server/ownOrigin"

export type Upload = {
  userKey: string
  mimeType: FileType
  /** What the file must be sent with. */
  headers: Record<string, string>
  /** Missing until the file has been sent to its address. */
  bytes: Buffer | null
}

/** A plain pale grey: this server cannot decode what people upload. */
const PLAIN_BLUR_HASH = "L1RfkBIU00_3%M%MofIU00?b?bof"

export const uploadUrl = (uploadKey: string) => `${OWN_ORIGIN}/uploads/${uploadKey}`

export const uploadedImage = (uploadKey: string): Image =>
  imageFrom(PLAIN_BLUR_HASH, () => uploadUrl(uploadKey))
