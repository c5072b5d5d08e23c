import { mkdtempSync, writeFileSync } from "node:fs"
import { tmpdir } from "node:os"
import { join } from "node:path"

import type { Picture } from "./takePicture"

const WIDTH = 640
const HEIGHT = 480
const GREY = 128

const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`)

const drawFrame = ({ width, height, pixels }: Picture) => {
  const brightness = Buffer.alloc(WIDTH * HEIGHT, GREY)
  const left = Math.floor((WIDTH - width) / 2)
  const top = Math.floor((HEIGHT - height) / 2)
  for (let row = 0; row < height; row++)
    brightness.set(pixels.subarray(row * width, (row + 1) * width), (top + row) * WIDTH + left)
  const colours = Buffer.alloc((WIDTH * HEIGHT) / 2, GREY)
  return Buffer.concat([Buffer.from("FRAME\n"), brightness, colours])
}

/** A camera for the browser that sees nothing but grey, or the picture that is held before it. */
export const createFakeCamera = () => {
  const film = join(mkdtempSync(join(tmpdir(), "kivo-camera-")), "film.y4m")
  /** A running camera goes on reading: later pictures are written over the first, without emptying the file. */
  let flag = "w"
  const lookAt = (picture: Picture) => {
    const frame = drawFrame(picture)
    writeFileSync(film, Buffer.concat([header, frame, frame]), { flag })
    flag = "r+"
  }
  const lookAway = () => lookAt({ width: 0, height: 0, pixels: new Uint8Array() })
  lookAway()

  return {
    browserArguments: ["--use-fake-device-for-media-stream", `--use-file-for-fake-video-capture=${film}`],
    lookAt,
    lookAway,
  }
}
