import { type InferType, object, string } from "yup"

import { fileTypes } from "./fileTypes"

/** An image file that was chosen on the phone, its bytes in Base64. */
export const base64FileSchema = object({
  base64: string().required(),
  fileName: string().min(1).required(),
  fileType: string().oneOf(fileTypes).required(),
})

export type Base64File = InferType<typeof base64FileSchema>
