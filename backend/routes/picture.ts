/*
 * Answers with an SVG picture drawn on request from the kind and seed in the path, scaled to the
 * width that the file name asks for.
 */
import type { FastifyInstance } from "fastify"

import { drawings } from "../pictures/image"
import { notFound } from "../server/ApiError"

type Params = { kind: string; seed: string; file: string }

/**
 * Own properties only, so inherited names such as "toString" don't pass as kinds.
 */
const isKind = (kind: string): kind is keyof typeof drawings => Object.hasOwn(drawings, kind)

/** The drawn pictures of the sample data. */
export const pictureRoutes = async (app: FastifyInstance) => {
  app.get<{ Params: Params }>("/pictures/:kind/:seed/:file", async ({ params }, reply) => {
    if (!isKind(params.kind)) throw notFound("Picture")
    const { width, height, content } = drawings[params.kind](params.seed)
    // "thumbnail200.svg" gives 200, and a 400 by 300 drawing then becomes 200 by 150. Other file
    // names keep the drawing's own width.
    const pixels = Number(/^thumbnail(\d+)\.svg$/.exec(params.file)?.[1] ?? width)

    return reply
      .type("image/svg+xml")
      .header("cache-control", "max-age=3600")
      .header("cross-origin-resource-policy", "cross-origin")
      .send(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${pixels}" ` +
          `height="${Math.round((pixels * height) / width)}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
      )
  })
}
