import { join } from "node:path"

import { buildTestApp, buildWeb, LOCAL_MAP_TILES, SMALLER_CODE } from "../scripts/buildWeb.mjs"
import { root, run } from "../scripts/run.mjs"

const exportPages = (project) =>
  run(
    "npx",
    ["expo", "export", "--platform", "web", "--output-dir", `../../dist/${project}`],
    { ...SMALLER_CODE, ...LOCAL_MAP_TILES },
    { cwd: join(root, "bench", project) },
  )

/** Everything that is measured in a browser: the app as students get it, as tests do, and what it is compared with. */
export const buildPages = async () => {
  const apps = async () => {
    await buildWeb("production", "dist/web", LOCAL_MAP_TILES)
    await buildTestApp()
  }
  const others = async () => {
    await exportPages("emptyApp")
    await exportPages("bareViews")
  }
  await Promise.all([apps(), others()])
}
