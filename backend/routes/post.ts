import { randomUUID } from "node:crypto"

import type { FastifyInstance } from "fastify"

import { notFound } from "../server/ApiError"
import { list, object, oneOf, text } from "../server/schemas"
import { imageTypes, uploadUrl } from "../uploads/Upload"

const actor = object({ type: oneOf("user", "department", "company"), key: text })

/** Nobody has written anything yet. Pictures for posts can be uploaded already. */
export const postRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.get("/v5/activities/:activityKey/posts", async () => [])
  app.get("/v5/departments/:departmentKey/posts", async () => [])
  app.get("/v5/posts/:postKey", async () => {
    throw notFound("Post")
  })

  app.post<{ Body: { mimeType: string } }>(
    "/v5/posts/file-uploads",
    { schema: { body: object({ actor, mimeType: oneOf(...imageTypes), name: text }) } },
    async ({ body: { mimeType } }) => {
      const fileUploadKey = randomUUID()
      state.uploads.set(fileUploadKey, { mimeType, bytes: null })
      return { url: uploadUrl(fileUploadKey), headers: { "content-type": mimeType }, fileUploadKey }
    },
  )

  app.put<{ Body: { fileUploadKeys: string[] } }>(
    "/v5/posts/file-uploads/delete",
    { schema: { body: object({ fileUploadKeys: list(text), actor }) } },
    async ({ body }) => {
      body.fileUploadKeys.forEach((fileUploadKey) => state.uploads.delete(fileUploadKey))
      return {}
    },
  )
}
