/*
 * Stores the bytes of a picture under an upload entry that must already be in the state, and
 * serves them again under the same key. The entry sets the headers that the sender must repeat and
 * the type used for reading.
 */
import type { FastifyInstance } from "fastify"

import { ApiError, notFound } from "../server/ApiError"

type Params = { uploadKey: string }

/** Where uploaded pictures go and are read back. The address itself is the permission, so no token. */
export const uploadRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.put<{ Params: Params; Body: unknown }>("/uploads/:uploadKey", async ({ params, headers, body }) => {
    const upload = state.uploads.get(params.uploadKey)
    if (!upload) throw notFound("Upload")
    if (headers.authorization !== undefined) throw new ApiError(400, "An upload must be sent without a token")
    // Node gives header names in lower case, so the names in `upload.headers` must be in lower
    // case to match.
    for (const [name, value] of Object.entries(upload.headers)) {
      if (headers[name] !== value) throw new ApiError(403, `Expected ${name}: ${value}`)
    }
    // An empty body arrives as undefined, and a JSON one as a parsed value, so neither is a
    // buffer. A second upload replaces the first.
    if (!Buffer.isBuffer(body)) throw new ApiError(400, "The upload is empty")
    upload.bytes = body
    return {}
  })

  app.get<{ Params: Params }>("/uploads/:uploadKey", async ({ params }, reply) => {
    const upload = state.uploads.get(params.uploadKey)
    // An entry whose bytes haven't arrived yet counts as not found.
    if (!upload?.bytes) throw notFound("Upload")
    return reply
      .type(upload.mimeType)
      .header("cross-origin-resource-policy", "cross-origin")
      .header("x-content-type-options", "nosniff")
      .send(upload.bytes)
  })
}
