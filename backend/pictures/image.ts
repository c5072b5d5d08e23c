/*
 * Describes pictures by a blur hash and one address per size. The drawing is made here only for
 * its colour sampler; its content is not kept, just the addresses under which the picture is
 * known.
 */
import { OWN_ORIGIN } from "../server/ownOrigin"
import { blurHash } from "./blurHash"
import type { Drawing } from "./Drawing"
import { drawLandscape } from "./drawLandscape"
import { drawLogo } from "./drawLogo"
import { drawPortrait } from "./drawPortrait"
import { drawPoster } from "./drawPoster"

const sizes = ["original", "thumbnail1024", "thumbnail512", "thumbnail256", "thumbnail64"] as const

export type Image = { blurHash: string } & Record<(typeof sizes)[number], { url: string }>

export const drawings = {
  landscape: drawLandscape,
  logo: drawLogo,
  portrait: drawPortrait,
  poster: drawPoster,
}

export const imageFrom = (hash: string, urlOf: (size: string) => string): Image => ({
  blurHash: hash,
  ...(Object.fromEntries(sizes.map((size) => [size, { url: urlOf(size) }])) as Omit<Image, "blurHash">),
})

/**
 * Keyed by path, which holds both kind and seed. It spares repeating the blur hash, which samples
 * 576 points, but callers share the object they get, so they must not change it.
 */
const made = new Map<string, Image>()

/** A picture that this server draws. The same seed always gives the same one. */
export const image = (kind: keyof typeof drawings, seed: string): Image => {
  // Encoding keeps a slash or question mark in a seed from splitting the path.
  const path = `${OWN_ORIGIN}/pictures/${kind}/${encodeURIComponent(seed)}`
  const known = made.get(path)
  if (known) return known

  const drawing: Drawing = drawings[kind](seed)
  const picture = imageFrom(blurHash(drawing.sample), (size) => `${path}/${size}.svg`)
  made.set(path, picture)
  return picture
}
