/*
 * Draws a text in large letters over a fixed background, starting a new line at each space. Lines
 * begin at 210 and follow every 150, so the sixth sits at 960 and a seventh would fall outside the
 * box of 1024.
 */
import { rgb } from "./colours"
import type { Drawing } from "./Drawing"

const SIZE = 1024
const LINE_HEIGHT = 150
const BACK = "#f3e8f8"
const SHAPES = [
  `<circle cx="900" cy="880" r="250" fill="#f46d0c"/>`,
  `<circle cx="610" cy="1000" r="170" fill="#9f57c9"/>`,
  `<circle cx="130" cy="960" r="90" fill="#43c0dc"/>`,
]

/**
 * These two characters would otherwise be read as SVG syntax; quotes can stay, as the text goes
 * between tags and not into an attribute.
 */
const escaped = (text: string) => text.replace(/[<&]/g, (character) => `&#${character.charCodeAt(0)};`)

/** A square banner that says something, a word a line. */
export const drawPoster = (text: string): Drawing => ({
  width: SIZE,
  height: SIZE,
  content:
    `<rect width="${SIZE}" height="${SIZE}" fill="${BACK}"/>${SHAPES.join("")}` +
    `<g fill="#101116" font-family="Roboto Flex, Roboto, Helvetica, Arial, sans-serif" font-weight="800" ` +
    `font-size="140">${text
      .split(" ")
      .map((word, index) => `<text x="80" y="${210 + index * LINE_HEIGHT}">${escaped(word)}</text>`)
      .join("")}</g>`,
  sample: () => rgb(BACK),
})
