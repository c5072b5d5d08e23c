import { FileUploadModel } from "@/models/file/FileUploadModel"

const PIXEL =
  "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=="

/** Pictures for a post: one that has arrived, one that can't be used, and one that waits. */
export const uploads = [
  { fileUploadKey: "arrived", error: null },
  { fileUploadKey: null, error: "The image must be at least 256 pixels in width." },
  { fileUploadKey: null, error: null },
].map((state, index) =>
  FileUploadModel.create({
    ...state,
    key: `upload-${index}`,
    index,
    base64: PIXEL,
    fileName: "pixel.png",
    fileSize: 70,
    fileType: "image/png",
  }),
)
