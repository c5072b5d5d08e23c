import { readFile } from "node:fs/promises"
import { createServer } from "node:http"
import { extname, join } from "node:path"

import { root } from "../scripts/run.mjs"

const TYPES = { ".js": "text/javascript", ".html": "text/html", ".css": "text/css", ".ttf": "font/ttf" }

/** Serves a built app; calls to a server that isn't there end at once, which is all a first render needs. */
export const serve = async (folder) => {
  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url, "http://localhost")
    const path = pathname === "/" ? "/index.html" : pathname
    try {
      const file = await readFile(join(root, folder, path))
      response
        .writeHead(200, { "content-type": TYPES[extname(path)] ?? "application/octet-stream" })
        .end(file)
    } catch {
      response.writeHead(404).end()
    }
  })
  await new Promise((resolve) => server.listen(0, "127.0.0.1", resolve))
  return { url: `http://127.0.0.1:${server.address().port}/`, close: () => server.close() }
}
