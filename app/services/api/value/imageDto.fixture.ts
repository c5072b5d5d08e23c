import type { ImageDto } from "./imageSourceMapper"

const file = { url: "https://kivo.test/image.jpg" }

/** For tests: an image of which only matters that it is there. */
export const imageDto: ImageDto = {
  blurHash: "L00000fQfQfQfQfQfQfQfQfQfQfQ",
  ...{ original: file, thumbnail1024: file, thumbnail512: file, thumbnail256: file, thumbnail64: file },
}
