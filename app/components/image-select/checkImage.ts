/*
 * Turns a picked image into a file and checks it against a schema, with a failed check told in the
 * result instead of thrown.
 */
import { type Schema, ValidationError } from "yup"
import { translate } from "@/i18n/I18nIndex"
import type { PickedImage } from "@/platform/imagePicker/contract"
import { generateUid } from "@/utils/generateUid"
import type { ImageFile, SelectedImage } from "./ImageFile"

const toFile = ({ base64, fileName, mimeType, fileSize, height, width }: PickedImage): ImageFile => ({
  base64: base64 ?? "",
  fileName: fileName || generateUid(),
  fileType: mimeType ?? "",
  fileSize,
  height,
  width,
})

/** The text to show for whatever went wrong with an image. */
export const getImageError = (error?: unknown) =>
  error instanceof ValidationError ? error.message : translate("error.generic")

export const checkImage = async (image: PickedImage, schema: Schema): Promise<SelectedImage> => {
  const file = toFile(image)
  try {
    await schema.validate(file)
    return { base64: file, error: null }
  } catch (error) {
    // The file is kept beside its error when it broke a rule and has data to show. With empty
    // data, or after another kind of failure, it is null.
    const isShown = error instanceof ValidationError && file.base64
    return { base64: isShown ? file : null, error: getImageError(error) }
  }
}
