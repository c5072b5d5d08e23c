import type { State } from "../createState"
import type { PostFile } from "../posts/Post"
import { ApiError } from "../server/ApiError"
import { uploadedImage } from "./Upload"

/** The user's own uploads, once they have arrived, as the files of a post. */
export const takeUploads = (state: State, userKey: string, uploadKeys: string[]): PostFile[] =>
  uploadKeys.map((fileKey, index) => {
    const upload = state.uploads.get(fileKey)
    if (!upload?.bytes || upload.userKey !== userKey) throw new ApiError(400, "There is no such upload")
    return { fileKey, mimeType: upload.mimeType, index, type: "image", image: uploadedImage(fileKey) }
  })
