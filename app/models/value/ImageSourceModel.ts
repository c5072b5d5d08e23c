/*
 * Stores an image as a blur hash and one address for each of five sizes. `get` picks a size for
 * the image components, and `imageData` rebuilds the server's form.
 */
import { type Instance, types } from "mobx-state-tree"

import type { ImageDto } from "@/services/api/value/imageSourceMapper"

import { modelAsserter } from "../helpers/modelAsserter"
import type { ImageSourceProp } from "./isImageSourceProp"

const ImageUrlsModel = types.model("ImageUrls", {
  original: types.string,
  sm: types.string,
  md: types.string,
  lg: types.string,
  xl: types.string,
})

export type ImageSize = keyof typeof ImageUrlsModel.properties

export const ImageSourceModel = types
  .model({ blurHash: types.string, url: ImageUrlsModel })
  .views((self) => ({
    get(size: ImageSize): ImageSourceProp {
      return { uri: self.url[size], blurhash: self.blurHash }
    },
    /** The image in the server's own form. */
    get imageData(): ImageDto {
      const { blurHash, url } = self
      // The reverse of the mapper's naming: xl is 1024, lg 512, md 256 and sm 64. If the two drift
      // apart, an image comes back to the server with its sizes mixed up.
      return {
        blurHash,
        original: { url: url.original },
        thumbnail1024: { url: url.xl },
        thumbnail512: { url: url.lg },
        thumbnail256: { url: url.md },
        thumbnail64: { url: url.sm },
      }
    },
  }))

export type ImageSource = Instance<typeof ImageSourceModel>

export const isImageSource = modelAsserter(ImageSourceModel)
