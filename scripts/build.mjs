/*
 * Exports the app for the browser, Android and iOS, one after another, into folders under `dist`.
 */
import { buildWeb } from "./buildWeb.mjs"
import { installPackages } from "./install.mjs"
import { main, run } from "./run.mjs"

/**
 * An empty variable means production too.
 */
const channel = process.env.EXPO_PUBLIC_RELEASE_CHANNEL || "production"

main(async () => {
  await installPackages()
  await buildWeb(channel, "dist/web")
  for (const platform of ["android", "ios"])
    await run("npx", ["expo", "export", "--platform", platform, "--output-dir", `dist/${platform}`], {
      EXPO_PUBLIC_RELEASE_CHANNEL: channel,
    })
})
