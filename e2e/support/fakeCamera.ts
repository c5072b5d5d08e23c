import { mkdtempSync, writeFileSync } from "node:fs"
import { tmpdir } from "node:os"
import { join } from "node:path"

import type { Picture } from "./takePicture"

const WIDTH = 640
const HEIGHT = 480
const GREY = 128

/** A camera for the browser that looks at whatever picture is held before it. */
export const createFakeCamera = () => {
  const film = join(mkdtempSync(join(tmpdir(), "kivo-camera-")), "film.y4m")
  return {
    browserArguments: ["--use-fake-device-for-media-stream", `--use-file-for-fake-video-capture=${film}`],
    lookAt: ({ width, height, pixels }: Picture) => {
      const brightness = Buffer.alloc(WIDTH * HEIGHT, GREY)
      const left = Math.floor((WIDTH - width) / 2)
      const top = Math.floor((HEIGHT - height) / 2)
      for (let row = 0; row < height; row++)
        brightness.set(pixels.subarray(row * width, (row + 1) * width), (top + row) * WIDTH + left)
      const colours = Buffer.alloc((WIDTH * HEIGHT) / 2, GREY)
      const frame = Buffer.concat([Buffer.from("FRAME\n"), brightness, colours])
      const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420jpeg\n`)
      writeFileSync(film, Buffer.concat([header, frame, frame]))
    },
  }
}
