import type { GetFeedDto } from "@/services/api/feed/getFeed"

/** Names the feed items that the app can show, by the feature flags as they stand. */
export const getFeedDto = (): GetFeedDto => ({
  activity_created: "v5",
  announcement: "v5",
  company_ad: "v5",
  company_promotion: "v5",
  company_ad_carousel: "v5",
  department_carousel: "v5",
  job_carousel: "v5",
  job_published: "v5",
  ...(__FLAGS__.POST_CREATED && { post_created: "v5" }),
  ...(__FLAGS__.OFFERS_APP_1 && { offer_published: "v5", offer_carousel: "v5" }),
})
