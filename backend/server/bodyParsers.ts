/*
 * Turns request bodies into parsed JSON, form fields or raw bytes, depending on their content
 * type.
 */
import type { FastifyInstance } from "fastify"

import { ApiError } from "./ApiError"

/** Clients send their JSON content type with empty bodies too. */
export const addBodyParsers = (app: FastifyInstance) => {
  // Removes Fastify's own parsers, among them the one for plain text, so that such bodies reach
  // the catch-all below as bytes.
  app.removeAllContentTypeParsers()
  app.addContentTypeParser(
    "application/json",
    { parseAs: "string" },
    async (_request: unknown, text: string) => {
      if (text === "") return undefined
      try {
        return JSON.parse(text)
      } catch {
        throw new ApiError(400, "The body is not valid JSON")
      }
    },
  )
  app.addContentTypeParser(
    "application/x-www-form-urlencoded",
    { parseAs: "string" },
    async (_request: unknown, text: string) => Object.fromEntries(new URLSearchParams(text)),
  )
  // Undefined for no bytes lets a handler tell an empty body by its type.
  app.addContentTypeParser("*", { parseAs: "buffer" }, async (_request: unknown, bytes: Buffer) =>
    bytes.length > 0 ? bytes : undefined,
  )
}
