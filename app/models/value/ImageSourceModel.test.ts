/*
 * Takes an image from the server's form into the model and back, and checks the two guards that
 * tell image values apart.
 */
import { type ImageDto, imageSourceMapper } from "@/services/api/value/imageSourceMapper"

import { ImageSourceModel, isImageSource } from "./ImageSourceModel"
import { isImageSourceProp } from "./isImageSourceProp"

/**
 * Each address names its own size, so two sizes that were swapped would show.
 */
const image: ImageDto = {
  blurHash: "LEHV6nWB2yk8",
  original: { url: "/original" },
  thumbnail1024: { url: "/1024" },
  thumbnail512: { url: "/512" },
  thumbnail256: { url: "/256" },
  thumbnail64: { url: "/64" },
}

test("an image keeps its sizes apart, on its way in and back to the server", () => {
  const snapshot = imageSourceMapper(image)!
  const source = ImageSourceModel.create(snapshot)

  const sizes = (["original", "xl", "lg", "md", "sm"] as const).map((size) => source.get(size).uri)
  expect(sizes).toEqual(["/original", "/1024", "/512", "/256", "/64"])
  expect(source.imageData).toEqual(image)
  // Only the model instance passes: neither its plain snapshot nor the node with its addresses
  // will do.
  expect([source, snapshot, source.url].map(isImageSource)).toEqual([true, false, false])
  // This guard looks at the shape instead. The instance fails it because it has no `uri` of its
  // own.
  expect([source.get("sm"), source, "/64", null].map(isImageSourceProp)).toEqual([true, false, false, false])
  expect(imageSourceMapper(null)).toBeNull()
})
