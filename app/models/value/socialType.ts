/**
 * One list of social links, from which both the type and the runtime check follow.
 */
export const socialTypes = [
  "facebook",
  "easter",
  "instagram",
  "linkedIn",
  "tiktok",
  "twitter",
  "youTube",
] as const

export type SocialType = (typeof socialTypes)[number]

export const isSocialType = (value: unknown): value is SocialType =>
  (socialTypes as readonly unknown[]).includes(value)
