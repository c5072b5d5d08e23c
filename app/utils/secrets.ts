/** Names of fields, headers and parameters whose values must reach no log, report or event. */
const SECRET_NAMES = new Set(
  [
    "Authorization",
    "password",
    "x-scan-session-id",
    "sessionId",
    "personalNumber",
    "fcmToken",
    "customToken",
    "customAuthToken",
    "idToken",
    "refreshToken",
    "paymentIntentClientSecret",
    "stripeCustomerEphemeralKey",
    "ticketKey", // lets its bearer in
    "base64", // the bytes of a picture
  ].map((name) => name.toLowerCase()),
)

/** The one place that decides what is secret. Events write their names in snake case. */
const isSecret = (name: string) => SECRET_NAMES.has(name.replaceAll("_", "").toLowerCase())

/**
 * Copies a value with each secret in it replaced by whether it holds anything, at any depth, and links masked.
 * Anything but plain data (a client's request, an error with its configuration) leaves only its type's name.
 */
export const maskSecrets = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(maskSecrets)
  if (typeof value === "string") return maskLink(value)
  if (value === null || typeof value !== "object" || value instanceof Date) return value
  if (!isPlainObject(value)) return `[${value.constructor?.name ?? "object"}]`

  return Object.fromEntries(
    Object.entries(value).map(([name, entry]) => [
      name,
      isSecret(name) ? Boolean(entry) : maskSecrets(entry),
    ]),
  )
}

const isPlainObject = (value: object) => {
  const prototype = Object.getPrototypeOf(value)
  return prototype === null || prototype === Object.prototype
}

const TICKET_REQUEST = /(\/tickets\/(?:ticket\/)?)[^/?#]+(?=\/(?:email-)?transfer)/g
const SCAN_LINK = /(ticketScanner\/[^/?#]+\/)[^/?#]+/g
/** Campaign links carry it in their path, which stands encoded in the redirect service's links. */
const ADVERTISING_ID = /(dc_rdid(?:=|%3D))[^;%&/?#]+/gi
/** Some services answer behind a "#". */
const PARAMETER = /([?&#])([^=?&#]+)=([^&#]*)/g

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** A link within a link may have been encoded once more on its way. */
const fullyDecoded = (text: string): string => {
  const plain = decoded(text)
  return plain === text ? text : fullyDecoded(plain)
}

const maskEncoded = (text: string): string => {
  const plain = decoded(text)
  if (plain === text) return maskLink(text)
  const masked = plain.search(PARAMETER) < 0 ? maskEncoded(plain) : maskLink(plain)
  return masked === plain ? text : encodeURIComponent(masked)
}

/** A parameter may itself be a link, as in those that lead on to another page. */
const maskParameter = (_parameter: string, separator: string, name: string, value: string) =>
  `${separator}${name}=${isSecret(fullyDecoded(name)) ? "***" : maskEncoded(value)}`

/**
 * A link as it may be logged: without the keys of scans and tickets, the device's advertising identifier and secret
 * parameters.
 */
export const maskLink = (link: string): string =>
  link
    .replace(TICKET_REQUEST, "$1***")
    .replace(SCAN_LINK, "$1***")
    .replace(ADVERTISING_ID, "$1***")
    .replace(PARAMETER, maskParameter)
