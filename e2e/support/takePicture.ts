import type { Locator } from "playwright-core"

/** Brightness from 0 to 255, a byte a pixel, row by row. */
export type Picture = { width: number; height: number; pixels: Uint8Array }

/** What a camera would see of an element. */
export const takePicture = async (element: Locator): Promise<Picture> => {
  const png = (await element.screenshot()).toString("base64")
  const { pixels, ...size } = await element.page().evaluate(async (source) => {
    const image = new Image()
    image.src = `data:image/png;base64,${source}`
    await image.decode()
    const { width, height } = image
    const context = Object.assign(document.createElement("canvas"), { width, height }).getContext("2d")!
    context.drawImage(image, 0, 0)
    const { data } = context.getImageData(0, 0, width, height)
    const pixels = Array.from({ length: width * height }, (_, index) => data[index * 4 + 1]!)
    return { width, height, pixels }
  }, png)
  return { ...size, pixels: Uint8Array.from(pixels) }
}
