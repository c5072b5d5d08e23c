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
    "base64", // the bytes of a picture
  ].map((name) => name.toLowerCase()),
)

/** The one place that decides what is secret. */
const isSecret = (name: string) => SECRET_NAMES.has(name.toLowerCase())

/**
 * Copies a value with each secret in it replaced by whether it holds anything, at any depth, and links masked.
 * Anything but plain data (a client's request, an error with its configuration) leaves only its type's name.
 */
export const maskSecrets = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(maskSecrets)
  if (typeof value === "string") return maskLink(value)
  if (value === null || typeof value !== "object") return value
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

const SCAN_LINK = /(ticketScanner\/[^/?#]+\/)[^/?#]+/g
/** Campaign links carry it in their path, which stands encoded in the redirect service's links. */
const ADVERTISING_ID = /(dc_rdid(?:=|%3D))[^;%&/?#]+/gi
const QUERY_PARAMETER = /([?&])([^=&#]+)=([^&#]*)/g

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** A parameter may itself be a link, as in those that lead on to another page. */
const maskParameter = (parameter: string, separator: string, name: string, value: string) => {
  if (isSecret(decoded(name))) return `${separator}${name}=***`
  const plain = decoded(value)
  const masked = maskLink(plain)
  return masked === plain ? parameter : `${separator}${name}=${encodeURIComponent(masked)}`
}

/** A link as it may be logged: without a scan's session, the device's advertising identifier and secret parameters. */
export const maskLink = (link: string): string =>
  link.replace(SCAN_LINK, "$1***").replace(ADVERTISING_ID, "$1***").replace(QUERY_PARAMETER, maskParameter)
