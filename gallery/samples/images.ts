/*
 * Draws five small landscapes, one per hue, and wraps each in an image model with an address for
 * every size, so the gallery needs no network for its pictures.
 */
import { ImageSourceModel } from "@/models/value/ImageSourceModel"

/**
 * The height is three quarters of the width, so 256 gives 256 by 192. The encoding matters because
 * the colours contain percent signs, which an address would read as escapes.
 */
const draw = (hue: number, size: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size * 0.75}" viewBox="0 0 4 3">
      <rect width="4" height="3" fill="hsl(${hue} 60% 75%)"/>
      <circle cx="3" cy="0.8" r="0.4" fill="hsl(${hue + 40} 80% 90%)"/>
      <path d="M0 3L1.4 1.2L2.4 2.4L3 1.8L4 3Z" fill="hsl(${hue} 45% 40%)"/>
    </svg>`,
  )}`

export const sampleImages = [20, 140, 200, 260, 320].map((hue) =>
  ImageSourceModel.create({
    blurHash: "LEHV6nWB2yk8pyo0adR*.7kCMdnj",
    url: {
      original: draw(hue, 1024),
      sm: draw(hue, 64),
      md: draw(hue, 256),
      lg: draw(hue, 512),
      xl: draw(hue, 1024),
    },
  }),
)
