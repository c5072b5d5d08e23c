/*
 * Serves the gallery of components for the browser on a local port, 8082 unless `GALLERY_PORT`
 * says otherwise, after installing the packages.
 */
import { join } from "node:path"

import { LOCAL_MAP_TILES } from "./buildWeb.mjs"
import { installPackages } from "./install.mjs"
import { main, root, start } from "./run.mjs"

const PORT = process.env.GALLERY_PORT ?? "8082"

main(async () => {
  await installPackages()

  console.log("Starting the gallery; the first page takes a little while to compile...")
  const expo = join(root, "node_modules/expo/bin/cli")
  const gallery = start(
    process.execPath,
    [expo, "start", "--web", "--port", PORT],
    // The server finds no separate parts outside the gallery's own folder
    { EXPO_NO_METRO_LAZY: "1", EXPO_PUBLIC_RELEASE_CHANNEL: "development", ...LOCAL_MAP_TILES },
    { cwd: join(root, "gallery") },
  )
  console.log(`\n  Gallery: http://localhost:${PORT}\n`)

  // Node no longer exits by itself on a signal that has a listener, so these end the server
  // instead.
  process.on("SIGINT", () => gallery.kill()).on("SIGTERM", () => gallery.kill())
})
