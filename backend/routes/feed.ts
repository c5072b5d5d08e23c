import type { FastifyInstance } from "fastify"

import { image } from "../pictures/image"
import { partialActivity } from "../records/activityRecord"
import { companyAdRecord } from "../records/companyAdRecord"
import { partialDepartment } from "../records/departmentRecord"
import { postRecord } from "../records/postRecord"
import type { PageQuery } from "../server/paging"
import { page } from "../server/paging"

const DAY = 24 * 3600 * 1000
const AD_INTERVAL = 6

const announcement = {
  announcementKey: "welcome-back",
  bannerImage: image("landscape", "welcome-back"),
  link: "https://www.kivo.example/news",
}

export const feedRoutes = async (app: FastifyInstance) => {
  const { state } = app

  const itemsFor = (userKey: string) => {
    const news = [
      ...state.activities.map((activity) => ({
        type: "activity_created",
        data: partialActivity(state, userKey, activity),
      })),
      ...state.posts.map((post) => ({ type: "post_created", data: postRecord(state, userKey, post) })),
    ].toSorted((one, other) => other.data.createdAt - one.data.createdAt)
    const suggested = state.departments
      .map((department) => partialDepartment(state, userKey, department))
      .filter(({ isFollowing }) => !isFollowing)
      .slice(0, 8)

    const ads = state.companyAds.map((ad) => ({ type: "company_ad", data: companyAdRecord(state, ad) }))

    return [
      { type: "announcement", data: announcement },
      ...news.slice(0, 2),
      ...ads.slice(0, 1),
      ...news.slice(2, 3),
      { type: "department_carousel", data: suggested },
      ...news.slice(3).flatMap((item, index) => {
        const ad = index % AD_INTERVAL === 0 && ads[1 + index / AD_INTERVAL]
        return ad ? [item, ad] : [item]
      }),
    ]
  }

  /** The body names the item types that the caller can show. */
  app.post<{ Querystring: PageQuery; Body: Record<string, string> }>(
    "/v5/feed",
    { schema: { body: { type: "object", additionalProperties: { const: "v5" } } } },
    async ({ query, body, uid }) => ({
      outdatedAt: new Date(Date.now() + DAY).toISOString(),
      items: page(
        itemsFor(uid).filter(({ type }) => Object.hasOwn(body, type)),
        query,
      ),
    }),
  )
}
