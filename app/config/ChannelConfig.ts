/** The servers, link roots and identifiers that a build of one release channel talks to. */
export type ChannelConfig = {
  APP_ENV: string
  SERVER_BASE_URL: string
  API_URL: string
  AUTH_URL: string
  WS_API_URL: string
  BRANCH_ROOT_URL: string
  DYNAMIC_LINKS_ROOT_URL: string
  DYNAMIC_LINKS_FALLBACK_URL: string
  BUNDLE_ID: string
  PACKAGE_NAME: string
  STUD_DASH_URL: string
  COMP_DASH_URL: string
  REDIRECT_ROOT_URL: string
  /** The public website, with the terms, the privacy policy and the help pages. */
  WEBSITE_ROOT_URL: string
  /** Schools whose students sign up with an address of the school. */
  GUARDED_SCHOOL_KEYS: readonly string[]
  /** What people who aren't students choose as their place in the organisation tree. */
  NON_STUDENT_ZYR_NODE_KEYS: readonly string[]
  /** The one subject area of people who aren't students. */
  NON_STUDENT_SUBJECT_AREA_KEY: string
  /** The membership type that always comes first. */
  PINNED_MEMBERSHIP_TYPE_KEY: string
  /** Company ads that always come first. */
  PINNED_COMPANY_AD_KEYS: readonly string[]
  /** Where those who find the travel partner's easter eggs take part in its giveaway. */
  HUNT_GIVEAWAY: { url: string; domain: string; campaign: string }
  /** Where the insurance partner's ad server counts its campaign, and under which numbers. */
  INSURANCE_CAMPAIGN: { serverUrl: string; placement: string; adId: number; creativeId: number }
  /** The festival partner's campaign: its offer, and the category that the offer is in. */
  PLG_OFFER_KEY: string
  PLG_OFFER_CATEGORY_KEY: string
  /** The web address of the partner shop that students enter through an affiliate page. */
  KORVEX_ROOT_URL: string
  /** What signs the links to that page, by country. */
  KORVEX_SECRET_KEYS: Partial<Record<string, string>>
}
