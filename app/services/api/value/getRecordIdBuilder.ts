/** The entities that have contact links, as event records call them. */
export const CONTACT_OWNERS = ["actv", "comp", "dpmt", "job", "mshp", "offr", "zyr", "usr"] as const

/** Contact links as event records call them: e-mail, phone, web site, then the social media. */
export const CONTACT_LINKS = [
  "eml",
  "phn",
  "web",
  "fb",
  "igm",
  "lin",
  "snp",
  "ttk",
  "twr",
  "wap",
  "ytb",
] as const

export type ContactOwner = (typeof CONTACT_OWNERS)[number]
export type ContactLink = (typeof CONTACT_LINKS)[number]

/** Names the links of one kind of entity as targets of event records. */
export const getRecordIdBuilder =
  (owner: ContactOwner) =>
  (link: ContactLink): `${ContactOwner}_${ContactLink}` =>
    `${owner}_${link}`
