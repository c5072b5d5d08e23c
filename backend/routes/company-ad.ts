/*
 * Lists the company ads or returns one by its key, with a not-found error for an unknown key. Both
 * routes build their answer with companyAdRecord, so an ad looks the same in the list and alone.
 */
import type { FastifyInstance } from "fastify"

import { companyAdRecord } from "../records/companyAdRecord"
import { notFound } from "../server/ApiError"

export const companyAdRoutes = async (app: FastifyInstance) => {
  const { state } = app

  app.get("/v5/company-ads/by-placement", async () =>
    state.companyAds.map((ad) => companyAdRecord(state, ad)),
  )

  app.get<{ Params: { companyAdKey: string } }>("/v5/company-ads/:companyAdKey", async ({ params }) => {
    const ad = state.companyAds.find(({ companyAdKey }) => companyAdKey === params.companyAdKey)
    if (!ad) throw notFound("Company ad")
    return companyAdRecord(state, ad)
  })
}
