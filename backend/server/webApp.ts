/*
 * Serves a folder of built files over GET and falls back to index.html for page addresses. The
 * index is looked for once, at registration, which fails without it; after that each request is
 * matched with the disk anew.
 */
import { createReadStream } from "node:fs"
import { stat } from "node:fs/promises"
import { extname, join, resolve, sep } from "node:path"

import type { FastifyInstance } from "fastify"

import { ApiError, notFound } from "./ApiError"
import { isServicePath, pathOf } from "./requestLog"

const types: Record<string, string> = {
  ".css": "text/css; charset=utf-8",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".map": "application/json; charset=utf-8",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".txt": "text/plain; charset=utf-8",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
}

/**
 * A failed `stat` counts as no file, and so does a folder.
 */
const isFile = async (path: string) => (await stat(path).catch(() => null))?.isFile() ?? false

/** Serves a built browser app. Addresses of its pages have no file of their own and get index.html. */
export const serveWebApp = (folder: string) => async (app: FastifyInstance) => {
  const root = resolve(folder)
  const index = join(root, "index.html")
  if (!(await isFile(index))) throw new Error(`${root} holds no index.html`)

  app.get<{ Params: { "*": string } }>("/*", async (request, reply) => {
    if (isServicePath(pathOf(request))) throw new ApiError(404, `No such endpoint: GET ${pathOf(request)}`)
    const asked = join(root, request.params["*"])
    // `join` has resolved any `..` by now, so a path that climbs out no longer begins with the
    // root. The separator keeps a sibling such as `/app-old` from passing for `/app`.
    const inside = asked.startsWith(root + sep) && !asked.includes("\0")
    const path = inside && (await isFile(asked)) ? asked : index
    // A missing `/logo.png` ends here instead of getting a page in place of an image, while
    // `/profile/7` has no extension and gets the index.
    if (path === index && extname(request.params["*"]) !== "" && asked !== index) throw notFound("File")

    return reply
      .type(types[extname(path)] ?? "application/octet-stream")
      .header("cache-control", "no-cache")
      .send(createReadStream(path))
  })
}
