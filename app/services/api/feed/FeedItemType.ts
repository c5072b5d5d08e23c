/** What the server can rank into the home feed. The app puts the survey there by itself. */
export const FeedItemType = {
  ActivityCreated: "activity_created",
  Announcement: "announcement",
  CompanyAd: "company_ad",
  CompanyPromotion: "company_promotion",
  CompanyAdCarousel: "company_ad_carousel",
  DepartmentCarousel: "department_carousel",
  JobCarousel: "job_carousel",
  OfferCarousel: "offer_carousel",
  OfferPublished: "offer_published",
  JobPublished: "job_published",
  PostCreated: "post_created",
  UserSurvey: "user_survey",
} as const

export type FeedItemType = (typeof FeedItemType)[keyof typeof FeedItemType]
