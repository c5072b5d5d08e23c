import readCode from "jsqr"
import type { Locator } from "playwright-core"

import { eventually } from "./eventually"
import { type Picture, takePicture } from "./takePicture"

const read = ({ pixels, width, height }: Picture) => {
  const colours = Uint8ClampedArray.from({ length: pixels.length * 4 }, (_, at) => pixels[at >> 2]!)
  return readCode(colours, width, height)?.data
}

/**
 * What a scanner reads off an element, and the picture that it saw. Waits for the code to be readable: on a busy
 * machine it may still be fading in, or on its way from another screen.
 */
export const readQrCode = (element: Locator) =>
  eventually(async () => {
    const picture = await takePicture(element)
    const text = read(picture)
    if (text === undefined) throw new Error("No code can be read here")
    return { text, picture }
  })
