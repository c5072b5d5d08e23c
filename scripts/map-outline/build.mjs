/* eslint-disable import/no-unresolved -- this folder has packages of its own */
// Draws the land that the map shows in browsers (assets/map/land.json): the Nordic countries in some detail,
// the rest of Europe and the world coarsely. The data is Natural Earth's, which is in the public domain.
// Run `npm install && npm start` in this folder.
import { readFileSync, writeFileSync } from "node:fs"

import mapshaper from "mapshaper"
import { feature } from "topojson-client"

const NORDIC = "752 208 246 578 352 248 234".split(" ")
const EUROPE = (
  "276 233 428 440 616 826 372 528 056 250 724 620 756 040 203 703 348 380 112 442 705 191 070 499 688 804 " +
  "498 642 100 807 008 300 470 020"
).split(" ")
const ANTARCTICA = "010"

const SHARES = [
  { source: "10m", has: (id) => NORDIC.includes(id), kept: "30%", smallest: "2km2", digits: 3 },
  { source: "50m", has: (id) => EUROPE.includes(id), kept: "30%", smallest: "100km2", digits: 2 },
  {
    source: "110m",
    has: (id) => ![...NORDIC, ...EUROPE, ANTARCTICA].includes(id),
    kept: "45%",
    smallest: "3000km2",
    digits: 1,
  },
]

const read = (source) => {
  const world = JSON.parse(readFileSync(new URL(import.meta.resolve(`world-atlas/countries-${source}.json`))))
  return feature(world, world.objects.countries).features
}

const simplify = async ({ source, has, kept, smallest, digits }) => {
  const features = read(source).filter(({ id }) => has(id))
  const { "out.json": result } = await mapshaper.applyCommands(
    `-i in.json -simplify weighted ${kept} keep-shapes -filter-islands min-area=${smallest} ` +
      `-o out.json format=geojson precision=${10 ** -digits}`,
    { "in.json": { type: "FeatureCollection", features } },
  )
  return JSON.parse(result).features.flatMap(({ geometry }) => toRings(geometry, digits))
}

/** Carries on past 180 degrees where an outline crosses the date line. */
const unwrap = (outline) => {
  let turns = 0
  return outline.map(([longitude, latitude], index) => {
    const step = index ? longitude - outline[index - 1][0] : 0
    if (Math.abs(step) > 180) turns -= Math.sign(step)
    return [longitude + 360 * turns, latitude]
  })
}

/** Each outline as latitude, longitude, latitude, longitude... Lakes and enclaves are left out. */
const toRings = ({ type, coordinates }, digits) =>
  (type === "Polygon" ? [coordinates] : coordinates).map(([outline]) =>
    unwrap(outline.slice(0, -1)).flatMap(([longitude, latitude]) => [
      +latitude.toFixed(digits),
      +longitude.toFixed(digits),
    ]),
  )

const rings = (await Promise.all(SHARES.map(simplify))).flat().filter((ring) => ring.length >= 6)
writeFileSync(new URL("../../assets/map/land.json", import.meta.url), JSON.stringify(rings))
