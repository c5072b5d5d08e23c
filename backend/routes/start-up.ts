/*
 * Answers with the build number, the feature flags and the categories. The first route refuses a
 * token, the second takes one if it is sent, and the third needs one.
 */
import type { FastifyInstance } from "fastify"

import { categories } from "../data/categories"
import type { Language } from "../data/Language"
import { list, object, oneOf, text } from "../server/schemas"

/** What the app asks before it shows anything. */
export const startUpRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.get("/v1/version-blocker", { config: { access: "open" } }, async () => ({
    buildNumber: state.buildNumber,
  }))

  // Asked for ["a", "b"] while the state holds a and c, it returns a alone. Unknown flags are left
  // out, not reported as false.
  app.post<{ Body: { flags: string[] } }>(
    "/v1/feature-flags",
    { config: { access: "optional" }, schema: { body: object({ flags: list(text) }) } },
    async ({ body }) =>
      Object.fromEntries(Object.entries(state.featureFlags).filter(([flag]) => body.flags.includes(flag))),
  )

  app.post<{ Body: { language: Language } }>(
    "/v5/categories",
    { schema: { body: object({ language: oneOf("en", "sv") }) } },
    async ({ body }) => categories(body.language),
  )
}
