import { STORE_URL } from "@/config/buildSettings"
import { withScheme } from "@/utils/withScheme"

const SCHEMES = ["http:", "https:", "mailto:", "tel:", new URL(STORE_URL).protocol]

/**
 * Reads an address that is to open outside the app. Many come from outside: "javascript:" would run in the page,
 * and other schemes start whatever program knows them.
 */
export const parseAddress = (address: string): URL => {
  const url = new URL(withScheme(address))
  if (!SCHEMES.includes(url.protocol)) throw new Error(`The app opens no "${url.protocol}" addresses`)
  return url
}
