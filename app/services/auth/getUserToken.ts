import { identityProvider } from "@/platform/identity/identityProvider"
import { Time } from "@/utils/Time"

/** How long the identity provider's tokens hold. */
const LIFETIME = Time.HOUR
const REFRESH_MARGIN = 2 * Time.MINUTE

/** The token that was fetched last, and when by the phone's clock. */
let renewed: { token: string; at: number } | undefined

/**
 * Where the phone's clock is ahead of the provider's, a new token looks old already: then its age counts. Since it came,
 * the clock may have been set right.
 */
const isNew = (token: string) => {
  if (token !== renewed?.token) return false
  const age = Date.now() - renewed.at
  return age >= 0 && age <= LIFETIME - REFRESH_MARGIN
}

/** The signed-in user's ID token, fresh enough to be used at once. */
export const getUserToken = async (): Promise<string> => {
  if (!identityProvider.currentUser()) throw new Error("No current user")

  const { token, expirationTime } = await identityProvider.idTokenResult()
  const expiresSoon = Date.now() > new Date(expirationTime).getTime() - REFRESH_MARGIN
  if (!expiresSoon || isNew(token)) return token

  const newToken = await identityProvider.refreshIdToken()
  renewed = { token: newToken, at: Date.now() }
  return newToken
}
