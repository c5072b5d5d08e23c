/*
 * Hands out upload addresses for pictures and drops uploads no longer wanted. Asking for an
 * address stores an entry in state.uploads under a fresh key, and the caller gets the address, the
 * headers to send along and the key to name in a post. Both routes check the actor first, but an
 * entry belongs to the signed-in user.
 */
import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import { type FileType, fileTypes } from "../../app/services/api/file/fileTypes"
import type { Actor } from "../posts/Actor"
import { actorSchema, checkActor } from "../posts/Actor"
import { list, object, oneOf, text } from "../server/schemas"
import { uploadUrl } from "../uploads/Upload"

/** Pictures for posts are sent to an address of their own first. `/uploads` takes them in. */
export const postUploadRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.post<{ Body: { actor: Actor; mimeType: FileType } }>(
    "/v5/posts/file-uploads",
    { schema: { body: object({ actor: actorSchema, mimeType: oneOf(...fileTypes), name: text }) } },
    async (request) => {
      const { actor, mimeType } = request.body
      checkActor(request, actor)
      const fileUploadKey = randomUUID()
      const headers = { "content-type": mimeType, "x-upload-signature": randomUUID() }
      // The stored headers are the very ones handed to the client, signature included, and bytes
      // is null as long as no picture has come.
      state.uploads.set(fileUploadKey, { userKey: request.uid, mimeType, headers, bytes: null })
      return { url: uploadUrl(fileUploadKey), headers, fileUploadKey }
    },
  )

  app.put<{ Body: { actor: Actor; fileUploadKeys: string[] } }>(
    "/v5/posts/file-uploads/delete",
    { schema: { body: object({ fileUploadKeys: list(text), actor: actorSchema }) } },
    async (request) => {
      checkActor(request, request.body.actor)
      for (const key of request.body.fileUploadKeys) {
        // Unknown keys and other users' uploads are skipped silently, and the answer is {} all the
        // same.
        if (state.uploads.get(key)?.userKey === request.uid) state.uploads.delete(key)
      }
      return {}
    },
  )
}
