import readCode from "jsqr"

import type { Picture } from "./takePicture"

/** What a scanner reads off a picture. */
export const readQrCode = ({ pixels, width, height }: Picture) => {
  const colours = Uint8ClampedArray.from({ length: pixels.length * 4 }, (_, at) => pixels[at >> 2]!)
  return readCode(colours, width, height)?.data
}
