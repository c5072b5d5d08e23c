import { join } from "node:path"

import { compileEntryCode } from "./compileEntryCode.mjs"
import { deferSharedCode } from "./deferSharedCode.mjs"
import { main, root, run } from "./run.mjs"

export const SMALLER_CODE = { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: "1", EXPO_UNSTABLE_TREE_SHAKING: "1" }

/** Maps that ask no outside server. Nothing is there, unless a test answers. */
export const LOCAL_MAP_TILES = { EXPO_PUBLIC_MAP_TILES_URL: "/map-tiles/{z}/{x}/{y}.png" }

/** Builds the browser app of a release channel into a folder. */
export const buildWeb = async (channel, folder, settings = {}) => {
  await run("npx", ["expo", "export", "--platform", "web", "--output-dir", folder], {
    ...SMALLER_CODE,
    EXPO_PUBLIC_RELEASE_CHANNEL: channel,
    ...settings,
  })
  const page = join(root, folder, "index.html")
  await deferSharedCode(page)
  await compileEntryCode(page)
}

/** The app for tests: its server is whichever one the page came from. */
export const buildTestApp = () =>
  buildWeb("development", "dist/test", { EXPO_PUBLIC_BACKEND_URL: "origin", ...LOCAL_MAP_TILES })

/** Every component in its states, for browser tests. */
export const buildGallery = () =>
  run(
    process.execPath,
    [
      join(root, "node_modules/expo/bin/cli"),
      "export",
      "--platform",
      "web",
      "--output-dir",
      "../dist/gallery",
    ],
    { EXPO_PUBLIC_RELEASE_CHANNEL: "development", ...LOCAL_MAP_TILES },
    { cwd: join(root, "gallery") },
  )

const builds = { "--test": buildTestApp, "--gallery": buildGallery }

if (import.meta.filename === process.argv[1]) main(() => builds[process.argv[2]]())
