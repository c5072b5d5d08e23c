/*
 * Turns a picked file into a Base64 picture with its dimensions. It is decoded to measure it, then
 * cropped if a square is wanted and can be made; otherwise its bytes go on unchanged.
 */
import type { PickedImage } from "./contract"

const QUALITY = 0.8
/**
 * A canvas falls back to PNG for types it can't write, so others, such as GIF, stay uncropped.
 */
const croppedTypes = ["image/jpeg", "image/png", "image/webp"]

const toBase64 = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result).split(",")[1] ?? "")
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(blob)
  })

/** Nothing when the browser can't read the picture. */
const decode = async (blob: Blob) => {
  try {
    return await createImageBitmap(blob)
  } catch {
    return undefined
  }
}

const cropToSquare = async (image: ImageBitmap, type: string) => {
  const side = Math.min(image.width, image.height)
  const canvas = new OffscreenCanvas(side, side)
  // At 400 by 300 the side is 300 and the offsets are -50 and 0, so 50 pixels fall away left and
  // right.
  canvas.getContext("2d")?.drawImage(image, (side - image.width) / 2, (side - image.height) / 2)
  return canvas.convertToBlob({ type, quality: QUALITY })
}

/** Browsers have no editor to choose the part of a picture: its middle stands for that. */
export const readImage = async (file: File, isSquare: boolean): Promise<PickedImage> => {
  const image = await decode(file)
  // A picture that can't be decoded counts as 0 by 0 and is never cropped.
  const { width = 0, height = 0 } = image ?? {}
  const needsCrop = isSquare && image && width !== height && croppedTypes.includes(file.type)
  const blob = needsCrop ? await cropToSquare(image, file.type) : file
  // Frees the pixels, once the crop has used them. A closed bitmap measures 0 by 0, hence the
  // copies above.
  image?.close()

  const side = Math.min(width, height)
  return {
    base64: await toBase64(blob),
    fileName: file.name,
    fileSize: blob.size,
    mimeType: blob.type,
    width: needsCrop ? side : width,
    height: needsCrop ? side : height,
  }
}
