/*
 * Turns flat contact fields into entries that pair each value with a record id built for the
 * owner. An absent email, phone or website gives null, an absent social link no entry at all.
 */
import { type ContactLink, type ContactOwner, getRecordIdBuilder } from "./getRecordIdBuilder"

/**
 * Each row holds the dto's field, the type in the result and the code for the record id. The
 * result keeps the order of the rows, and a new row extends ContactDetailsDto too.
 */
const socialFields = [
  ["facebookUrl", "facebook", "fb"],
  ["easterUrl", "easter", "igm"],
  ["instagramUrl", "instagram", "igm"],
  ["linkedinUrl", "linkedIn", "lin"],
  ["tiktokUrl", "tiktok", "ttk"],
  ["twitterUrl", "twitter", "twr"],
  ["youtubeUrl", "youTube", "ytb"],
] as const satisfies [string, string, ContactLink][]

type Field = "email" | "phone" | "websiteUrl" | (typeof socialFields)[number][0]

export type ContactDetailsDto = { [Name in Field]?: string | null }

export const contactDetailsMapper = (contact: ContactDetailsDto, owner: ContactOwner) => {
  const recordId = getRecordIdBuilder(owner)
  const { email, phone, websiteUrl } = contact

  return {
    name: null,
    email: email ? { address: email, recordTargetId: recordId("eml") } : null,
    phone: phone ? { number: phone, recordTargetId: recordId("phn") } : null,
    website: websiteUrl ? { url: websiteUrl, recordTargetId: recordId("web") } : null,
    socials: socialFields.flatMap(([field, type, link]) => {
      const url = contact[field]
      // The flag is read at each mapping and matters to the easter row alone.
      const isShown = type !== "easter" || __FLAGS__.EASTER_EGGS_24
      return url && isShown ? [{ recordTargetId: recordId(link), type, url }] : []
    }),
  }
}
