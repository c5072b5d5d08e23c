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

type ImageSource = { blurHash: string; url: Record<"original" | "xl" | "lg" | "md" | "sm", string> }

export function imageSourceMapper(image: ImageDto): ImageSource
export function imageSourceMapper(image: ImageDto | null | undefined): ImageSource | null
export function imageSourceMapper(image: ImageDto | null | undefined) {
  if (!image) return null
  return {
    blurHash: image.blurHash,
    url: {
      original: image.original.url,
      xl: image.thumbnail1024.url,
      lg: image.thumbnail512.url,
      md: image.thumbnail256.url,
      sm: image.thumbnail64.url,
    },
  }
}
