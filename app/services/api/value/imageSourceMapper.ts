import { optionalMapper } from "../optionalMapper"
import { requiredText } from "../requiredText"

type ImageFile = { url: string }

/** An image as the server sends it: every size, and a hash that draws a placeholder. */
export type ImageDto = {
  blurHash: string
  original: ImageFile
  thumbnail1024: ImageFile
  thumbnail512: ImageFile
  thumbnail256: ImageFile
  thumbnail64: ImageFile
}

/** For records that are nothing but their picture: throws when that lacks a size. */
export const requiredImageMapper = (image: ImageDto) => ({
  blurHash: requiredText(image.blurHash, "blurHash"),
  url: {
    original: requiredText(image.original.url, "original.url"),
    xl: requiredText(image.thumbnail1024.url, "thumbnail1024.url"),
    lg: requiredText(image.thumbnail512.url, "thumbnail512.url"),
    md: requiredText(image.thumbnail256.url, "thumbnail256.url"),
    sm: requiredText(image.thumbnail64.url, "thumbnail64.url"),
  },
})

/** A picture that lacks a size is left out: an earlier record may have told it whole. */
export const imageSourceMapper = optionalMapper(requiredImageMapper)
