/*
 * Turns a post's file into the app's form: mimeType becomes fileType, and the image is required,
 * so a null one fails the mapping.
 */
import { type ImageDto, requiredImageMapper } from "../value/imageSourceMapper"
import type { FileType } from "./fileTypes"

/** A picture of a post. */
export type FileDto = {
  fileKey: string
  mimeType: FileType
  index: number
  type: "image" | "video"
  image: ImageDto
}

export const fileMapper = ({ fileKey, mimeType, index, type, image }: FileDto) => ({
  fileKey,
  fileType: mimeType,
  image: requiredImageMapper(image),
  index,
  type,
})
