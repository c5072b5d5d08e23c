import type { Locator } from "playwright-core"

/** Brightness from 0 to 255, a byte a pixel, row by row. */
export type Picture = { width: number; height: number; pixels: Uint8Array }

const toAddress = (png: Buffer) => `data:image/png;base64,${png.toString("base64")}`

/** Runs in the page, so it can't be an async function: the compiler's helpers for these stay behind. */
const readPixels = (address: string) => {
  const image = new Image()
  image.src = address
  return image.decode().then(() => {
    const { width, height } = image
    const context = Object.assign(document.createElement("canvas"), { width, height }).getContext("2d")!
    context.drawImage(image, 0, 0)
    const { data } = context.getImageData(0, 0, width, height)
    const pixels = Array.from({ length: width * height }, (_, index) => data[index * 4 + 1]!)
    return { width, height, pixels }
  })
}

/** What a camera would see of an element. */
export const takePicture = async (element: Locator): Promise<Picture> => {
  const { width, height, pixels } = await element
    .page()
    .evaluate(readPixels, toAddress(await element.screenshot()))
  return { width, height, pixels: Uint8Array.from(pixels) }
}
