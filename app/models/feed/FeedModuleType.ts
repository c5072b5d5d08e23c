/** Stand among the rows of a list for what the app itself puts there. */
export const FeedModuleType = {
  CareerAds: "CAREER_ADS",
  JobCarousel: "JOB_CAROUSEL",
  UserSurvey: "USER_SURVEY",
  ViewKivoCareerCta: "VIEW_KIVO_CAREER_CTA",
} as const

export type FeedModuleType = (typeof FeedModuleType)[keyof typeof FeedModuleType]

export const isFeedModuleType = (value: unknown): value is FeedModuleType =>
  (Object.values(FeedModuleType) as unknown[]).includes(value)
