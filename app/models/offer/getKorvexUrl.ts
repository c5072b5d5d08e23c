import md5 from "blueimp-md5"

import { KorvexAffiliateProperties } from "./KorvexAffiliateProperties"

const twoDigits = "2-digit"

/** The time in the shop's own zone: year, month, day, hour, minute and second without anything between them. */
const getClickTimestamp = () =>
  new Date()
    // Swedish dates begin with the year, and their midnight is "00".
    .toLocaleString("sv-SE", {
      timeZone: "Europe/Berlin",
      year: "numeric",
      month: twoDigits,
      day: twoDigits,
      hour: twoDigits,
      minute: twoDigits,
      second: twoDigits,
    })
    .replace(/\D/g, "")

/** Leads to a page of the partner shop through its affiliate entry, which knows students by the signature. */
export const getKorvexUrl = (link: string, countryCode: keyof typeof KorvexAffiliateProperties): string => {
  const { affiliateId, affiliateName, secretKey, rootUrl } = KorvexAffiliateProperties[countryCode]
  const timestamp = getClickTimestamp()
  const query = new URLSearchParams({
    affiliatename: affiliateName,
    affiliateid: affiliateId,
    clicktimestamp: timestamp,
    hash: md5(`${affiliateId}${timestamp}${secretKey}`),
  })
  // The shop reads the rest of the address as it stands.
  return `${rootUrl}?${query}&redirectUrl=${link}`
}
