import type { Base64File } from "@/services/api/file/base64FileSchema"

export type ImageFile = Omit<Base64File, "fileType"> & {
  fileType: string
  fileSize?: number
  height: number
  width: number
}

/** What became of a picked image. One that fails its checks is there too, to be shown with its error. */
export type SelectedImage = { base64: ImageFile | null; error: string | null }
