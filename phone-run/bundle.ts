/*
 * Builds the app's code for one platform with Expo and compiles it into a script that Node can
 * run. The result also carries locate, which turns places in that script back into places in the
 * sources. Both rely on the same file name: the script is compiled under FILE, and PLACE looks for
 * it in stacks.
 */
import { readFileSync } from "node:fs"
import { SourceMap } from "node:module"
import vm from "node:vm"

import { run } from "../scripts/run.mjs"
import { BACKEND_ADDRESS } from "./createNetwork"
import type { Platform } from "./Platform"

export type Build = "development" | "release"

export const FILE = "app.js"
const PLACE = new RegExp(`${FILE}:(\\d+):(\\d+)`, "g")

/** Builds the code that a platform's app runs. */
export const bundle = async (platform: Platform, build: Build) => {
  // Platform and build are both in the name, so one build doesn't overwrite another.
  const path = `dist/phones/${platform}-${build}.js`
  const options = {
    platform,
    dev: build === "development",
    minify: false,
    "entry-file": "app/main.ts",
    "bundle-output": path,
    "sourcemap-output": `${path}.map`,
  }
  // Turns each option into a pair of arguments, such as "--platform", "ios", "--dev", "true".
  const listed = Object.entries(options).flatMap(([name, value]) => [`--${name}`, `${value}`])
  await run("npx", ["expo", "export:embed", ...listed], {
    EXPO_PUBLIC_RELEASE_CHANNEL: "development",
    EXPO_PUBLIC_BACKEND_URL: BACKEND_ADDRESS,
    EXPO_PUBLIC_SENTRY_DSN: "https://key@crash-reports.test/1",
  })

  // The code brings a long name of its own.
  const code = readFileSync(path, "utf8").replace(/\n\/\/# source\w+=.*/g, "")
  let map: SourceMap | undefined
  return {
    script: new vm.Script(code, { filename: FILE }),
    /** Names the places in an error's stack as the sources do. */
    locate: (stack: string) =>
      stack.replace(PLACE, (place, line, column) => {
        // The map is read at the first place to be located and then kept, so a run without errors
        // never parses it.
        map ??= new SourceMap(JSON.parse(readFileSync(`${path}.map`, "utf8")))
        const origin = map.findOrigin(Number(line), Number(column))
        // A place that the map doesn't know gives an empty object, and its text then stays as it
        // was.
        if (!("fileName" in origin)) return place
        return `${origin.fileName.replace(/^\//, "")}:${origin.lineNumber}:${origin.columnNumber}`
      }),
  }
}
