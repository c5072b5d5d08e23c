/*
 * Copies just the three named fields, so further properties of the object are left behind.
 */
import type { Base64File } from "./base64FileSchema"

export const base64FileDtoMapper = ({ base64, fileName, fileType }: Base64File): Base64File => ({
  base64,
  fileName,
  fileType,
})
