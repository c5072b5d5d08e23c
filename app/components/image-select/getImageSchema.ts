import { number } from "yup"
import { translate } from "@/i18n/I18nIndex"
import { base64FileSchema } from "@/services/api/file/base64FileSchema"

const ONE_MEGABYTE = 1024 * 1024

const minImageSize = 256
const maxImageSize = 4096

const side = (name: "image-height" | "image-width") =>
  number()
    .required()
    .min(minImageSize, translate(`image-select.error.validation.${name}.min`, { minImageSize }))
    .max(maxImageSize, translate(`image-select.error.validation.${name}.max`, { maxImageSize }))

const fileSize = (maxImageFileSize: number) =>
  number()
    .required()
    .max(
      maxImageFileSize * ONE_MEGABYTE,
      translate("image-select.error.validation.file-size", { maxImageFileSize }),
    )

/** What a picture must be, with the messages in the language of the moment. The file's size is in megabytes. */
export const getImageSchema = (maxImageFileSize: number) =>
  base64FileSchema.shape({
    fileSize: fileSize(maxImageFileSize),
    height: side("image-height"),
    width: side("image-width"),
  })
