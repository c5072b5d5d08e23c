/* eslint-disable import/no-unresolved -- this folder has packages of its own */
// Draws the two icon fonts and their glyph map from the Heroicons pictures named in icons.txt.
// To add an icon, add its name there and run `npm install && npm start` in this folder.
import { existsSync, readFileSync, writeFileSync } from "node:fs"
import { createRequire } from "node:module"
import CanvasKitInit from "canvaskit-wasm"
import svg2ttf from "svg2ttf"
import woff2 from "wawoff2"

const require = createRequire(import.meta.url)
const HEROICONS = new URL("./node_modules/heroicons/24/", import.meta.url)
/** What Heroicons lack, drawn in their style. */
const OWN_PICTURES = new URL("./pictures/", import.meta.url)
const PHONE_FONTS = new URL("../../assets/fonts/", import.meta.url)
const WEB_FONTS = new URL("../../public/fonts/", import.meta.url)
const GLYPH_MAP = new URL("../../app/components/icon/glyphMap.ts", import.meta.url)

/**
 * Pictures are 24 units wide and glyphs 960, so one unit becomes 40 and a stroke of 1.5 becomes
 * 60.
 */
const GRID = 24
const EM = 960
/**
 * Lies in Unicode's private use area, where no character has a meaning of its own.
 */
const FIRST_CODE_POINT = 0xe900
/** The app calls these pictures by other names too. */
const ALIASES = { "exclaimation-circle": "exclamation-circle", refresh: "arrow-path" }

const canvasKit = await CanvasKitInit({ locateFile: (file) => require.resolve(`canvaskit-wasm/bin/${file}`) })
const STROKE = {
  width: 1.5,
  cap: canvasKit.StrokeCap.Round,
  join: canvasKit.StrokeJoin.Round,
  precision: 40,
}

/**
 * Walks the same contour backwards. M a, L b, Q c d has the points a b c d; reversed, it starts at
 * d, then Q takes c b and L takes a. Each step keeps its letter and its number of points, so the
 * curves keep their shape.
 */
const reversed = (contour) => {
  const points = contour.flatMap(({ points }) => points)
  const steps = contour.slice(1).reverse()
  const order = points.reverse()
  let used = 1
  return [
    { letter: "M", points: [order[0]] },
    ...steps.map(({ letter, points: { length } }) => ({
      letter,
      points: order.slice(used, (used += length)),
    })),
  ]
}

const toData = (contour) =>
  `${contour.map(({ letter, points }) => letter + points.flat().join(" ")).join("")}Z`

/**
 * The sum is twice the signed area, with control points counted as corners. Where y points up, as
 * in fonts, it is negative for a clockwise contour: the square (0,0), (0,1), (1,1), (1,0) gives
 * -2.
 */
const isClockwise = (contour) => {
  const points = contour.flatMap(({ points }) => points)
  const area = points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length]
    return sum + x * nextY - nextX * y
  }, 0)
  return area < 0
}

/** Fonts tell a hole from a shape by its direction, so each contour is turned by how deep it lies in others. */
const directContours = (path) => {
  const contours = path
    .toSVGString()
    .split(/(?=M)/)
    .map((data) =>
      [...data.matchAll(/([MLQC])([^MLQCZ]*)/g)].map(([, letter, numbers]) => {
        const values = numbers.match(/-?[\d.]+(e-?\d+)?/g).map(Number)
        // Pairs up the flat list of numbers: `1 2 3 4` becomes `[1, 2]` and `[3, 4]`.
        return { letter, points: values.flatMap((x, i) => (i % 2 ? [] : [[x, values[i + 1]]])) }
      }),
    )
  const shapes = contours.map((contour) => canvasKit.Path.MakeFromSVGString(toData(contour)))
  return contours
    .map((contour, index) => {
      const [start] = contour[0].points
      // Counts the other contours around this one's first point. In a ring, the outer edge has
      // depth 0 and goes clockwise, the hole has depth 1 and goes the other way, and a dot within
      // the hole has depth 2 and goes clockwise again.
      const depth = shapes.filter((shape, other) => other !== index && shape.contains(...start)).length
      return isClockwise(contour) === (depth % 2 === 0) ? contour : reversed(contour)
    })
    .map(toData)
    .join("")
}

const union = (paths) =>
  paths.reduce(
    (one, other) => canvasKit.Path.MakeFromOp(one, other, canvasKit.PathOp.Union),
    new canvasKit.Path(),
  )

/** Where the strokes of one path cross they cancel each other out, so each subpath is stroked apart. */
const stroked = (path) =>
  union(
    path
      .toSVGString()
      .split(/(?=M)/)
      .map((subpath) => canvasKit.Path.MakeFromSVGString(subpath).makeStroked(STROKE)),
  )

/**
 * Outline pictures are lines, which a font can't hold, so they are turned into the shapes that
 * their strokes cover; solid ones are shapes already.
 */
const toOutline = (markup, isStroked) => {
  const pieces = [...markup.matchAll(/<path[^>]*\sd="([^"]+)"[^>]*>/g)].map(([tag, data]) => {
    const path = canvasKit.Path.MakeFromSVGString(data)
    if (tag.includes("evenodd")) path.setFillType(canvasKit.FillType.EvenOdd)
    return isStroked ? stroked(path) : path
  })
  const scale = EM / GRID
  // Pictures count y downwards and fonts upwards, so y is flipped as it is scaled: (12, 6) becomes
  // (480, 720). The contours are directed only afterwards, as the flip reverses their direction.
  return directContours(
    new canvasKit.PathBuilder(union(pieces)).transform([scale, 0, 0, 0, -scale, EM, 0, 0, 1]).detach(),
  )
}

/**
 * An own picture wins over a Heroicon of the same set and name.
 */
const readPicture = (path) => {
  const own = new URL(path, OWN_PICTURES)
  return readFileSync(existsSync(own) ? own : new URL(path, HEROICONS), "utf8")
}

const names = readFileSync(new URL("./icons.txt", import.meta.url), "utf8")
  .trim()
  .split("\n")
/**
 * The place in `icons.txt` sets the code point: the first name gets 0xe900, the third 0xe902. A
 * name put in between shifts all later ones, so the fonts and the glyph map belong together and
 * are written in one run.
 */
const codePoints = Object.fromEntries(names.map((name, index) => [name, FIRST_CODE_POINT + index]))

for (const set of ["outline", "solid"]) {
  const glyphs = names.map((name) => {
    const outline = toOutline(readPicture(`${set}/${name}.svg`), set === "outline")
    return `<glyph glyph-name="${name}" unicode="&#${codePoints[name]};" d="${outline}"/>`
  })
  const font = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="icomoon-${set}" horiz-adv-x="${EM}">
<font-face font-family="icomoon-${set}" units-per-em="${EM}" ascent="${EM}" descent="0"/>
<missing-glyph/>${glyphs.join("\n")}</font></defs></svg>`
  // The fixed timestamp keeps the time of the run out of the font file.
  const { buffer } = svg2ttf(font, { ts: 0 })
  writeFileSync(new URL(`icomoon-${set}.ttf`, PHONE_FONTS), buffer)
  writeFileSync(new URL(`icomoon-${set}.woff2`, WEB_FONTS), await woff2.compress(buffer))
}

/**
 * An alias shares the code point of its picture and needs no glyph. Its target must be in
 * `icons.txt`, or there is no code to write and `toString` throws.
 */
const entries = [
  ...Object.entries(codePoints),
  ...Object.entries(ALIASES).map(([alias, name]) => [alias, codePoints[name]]),
].sort(([one], [other]) => one.localeCompare(other))
writeFileSync(
  GLYPH_MAP,
  `/** Glyph names and their code points, the same in both icon fonts. Written by scripts/icon-fonts/build.mjs. */
export const glyphMap = {
${entries.map(([name, code]) => `  ${/-/.test(name) ? `"${name}"` : name}: 0x${code.toString(16)},`).join("\n")}
} as const

export type GlyphName = keyof typeof glyphMap
`,
)
