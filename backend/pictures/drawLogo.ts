/*
 * Draws a badge from a name alone: the name picks the palette and the emblem and supplies the
 * letters, so the same name gives the same badge. The SVG layers a diagonal gradient, the
 * translucent emblem and the text, while the sampler gives a rougher version of these for the blur
 * hash.
 */
import { mix, rgb } from "./colours"
import type { Drawing } from "./Drawing"
import { pick } from "./pick"

const SIZE = 512

const palettes = [
  ["#ff5d73", "#b3175a"],
  ["#3a86ff", "#1b3fa0"],
  ["#06b08a", "#04606a"],
  ["#ffb703", "#e85d04"],
  ["#8338ec", "#3a0ca3"],
  ["#233d4d", "#0b1a24"],
  ["#ef476f", "#7b2cbf"],
  ["#2a9d8f", "#264653"],
] as const

/** Emblems behind the letters, drawn in translucent white. */
const emblems = [
  `<circle cx="256" cy="256" r="196"/>`,
  `<path d="M256 52 433 154V358L256 460 79 358V154Z"/>`,
  `<path d="M88 88H424V300C424 390 340 440 256 468 172 440 88 390 88 300Z"/>`,
  `<path d="M256 40 472 256 256 472 40 256Z"/>`,
  `<path d="M64 360C64 200 160 80 256 80S448 200 448 360L256 448Z"/>`,
]

/**
 * Splits at whatever is neither letter nor digit, so no character that means something in SVG gets
 * into the text. Several words give the first letters of up to three, as "Royal Tennis Club" gives
 * "RTC"; a single "Chess" gives "CH", and a name without letters or digits gives an empty text.
 */
const initialsOf = (name: string) => {
  const words = name.match(/[\p{L}\p{N}]+/gu) ?? []
  const initials = words.length > 1 ? words.map((word) => word[0]).slice(0, 3) : [words[0]?.slice(0, 2)]
  return initials.join("").toUpperCase()
}

/** A square badge with the initials of its name. */
export const drawLogo = (name: string): Drawing => {
  const [light, dark] = pick(`${name} palette`, palettes)
  const initials = initialsOf(name)

  return {
    width: SIZE,
    height: SIZE,
    content:
      `<linearGradient id="back" x2="1" y2="1"><stop stop-color="${light}"/>` +
      `<stop offset="1" stop-color="${dark}"/></linearGradient>` +
      `<rect width="${SIZE}" height="${SIZE}" fill="url(#back)"/>` +
      `<g fill="#fff" fill-opacity=".16" stroke="#fff" stroke-opacity=".5" stroke-width="8">` +
      `${pick(`${name} emblem`, emblems)}</g>` +
      `<text x="256" y="262" fill="#fff" text-anchor="middle" dominant-baseline="central" ` +
      `font-family="Roboto Flex, Roboto, Helvetica, Arial, sans-serif" font-weight="700" ` +
      `font-size="${initials.length > 2 ? 140 : 180}">${initials}</text>`,
    sample: (x, y) => {
      // The mean of x and y runs from 0 to 1 along the same diagonal as the gradient.
      const back = mix(rgb(light), rgb(dark), (x + y) / 2)
      // One circle stands in for whichever emblem was picked, blended a quarter of the way to
      // white.
      return Math.hypot(x - 0.5, y - 0.5) < 0.36 ? mix(back, [255, 255, 255], 0.25) : back
    },
  }
}
