/*
 * Draws a face whose colours and haircut are picked by the seed. The SVG is painted from back to
 * front: background, shirt, neck, head, hair, then eyes and mouth, so moving a shape changes what
 * it covers. The sampler knows just a few rough areas in the same colours, which is enough for a
 * blurred preview.
 */
import { mix, rgb } from "./colours"
import type { Drawing } from "./Drawing"
import { pick } from "./pick"

const SIZE = 512

const backs = ["#ffd6a5", "#caffbf", "#9bf6ff", "#bdb2ff", "#ffc6ff", "#fdffb6", "#a0c4ff"]
const skins = ["#f6d3bd", "#e8b793", "#c98d63", "#9a6341", "#6d432c"]
const hairs = ["#2c1b18", "#5b3a29", "#a55728", "#d6a45c", "#e8d3a2", "#4a4e69"]
const clothes = ["#264653", "#e76f51", "#2a9d8f", "#6d597a", "#355070", "#b56576", "#f4a261"]

/** Hair behind and above the face. */
const haircuts = [
  `<path d="M150 236C140 120 200 78 256 78S372 120 362 236L340 190Q256 150 172 190Z"/>`,
  `<path d="M140 380C120 180 160 74 256 74S392 180 372 380L340 200Q256 160 172 200Z"/>`,
  `<circle cx="256" cy="92" r="46"/><path d="M152 230C148 130 200 96 256 96S364 130 360 230Q256 130 152 230Z"/>`,
  `<path d="M146 250C130 110 220 60 300 84 380 100 376 190 366 250Q350 176 290 168 200 170 146 250Z"/>`,
]

/** A simple face for people. */
export const drawPortrait = (seed: string): Drawing => {
  // Each pick adds its own word to the seed; with the bare seed, all of them would rest on one
  // number and the colours would always come in the same combinations.
  const back = pick(`${seed} back`, backs)
  const skin = pick(`${seed} skin`, skins)
  const hair = pick(`${seed} hair`, hairs)
  const shirt = pick(`${seed} shirt`, clothes)

  return {
    width: SIZE,
    height: SIZE,
    content:
      `<rect width="${SIZE}" height="${SIZE}" fill="${back}"/>` +
      `<path d="M70 512C70 400 150 366 256 366S442 400 442 512Z" fill="${shirt}"/>` +
      `<path d="M214 300H298V380Q256 420 214 380Z" fill="${skin}"/>` +
      `<ellipse cx="256" cy="232" rx="92" ry="112" fill="${skin}"/>` +
      `<g fill="${hair}">${pick(`${seed} haircut`, haircuts)}</g>` +
      `<g fill="#22223b"><circle cx="220" cy="236" r="9"/><circle cx="292" cy="236" r="9"/></g>` +
      `<path d="M222 284Q256 312 290 284" fill="none" stroke="#22223b" stroke-width="8" ` +
      `stroke-linecap="round"/>`,
    // The first match wins, so the order decides what lies on top. The ovals of hair and face
    // overlap between 0.23 and 0.44 of the height, and hair comes first, as it is painted over the
    // head: the middle at 0.4 is hair, at 0.5 face.
    sample: (x, y) => {
      if (y > 0.78 && Math.abs(x - 0.5) < 0.34) return rgb(shirt)
      if (Math.hypot((x - 0.5) / 0.2, (y - 0.3) / 0.14) < 1) return rgb(hair)
      // A tenth of the hair colour darkens or tints the skin a little.
      if (Math.hypot((x - 0.5) / 0.18, (y - 0.47) / 0.24) < 1) return mix(rgb(skin), rgb(hair), 0.1)
      return rgb(back)
    },
  }
}
