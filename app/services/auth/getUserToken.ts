import { identityProvider } from "@/platform/identity/identityProvider"
import { Time } from "@/utils/Time"

const REFRESH_MARGIN = 2 * Time.MINUTE

/** The signed-in user's ID token, fresh enough to be used at once. */
export const getUserToken = async (): Promise<string> => {
  if (!identityProvider.currentUser()) throw new Error("No current user")

  const { token, expirationTime } = await identityProvider.idTokenResult()
  const expiresSoon = Date.now() > new Date(expirationTime).getTime() - REFRESH_MARGIN
  return expiresSoon ? identityProvider.refreshIdToken() : token
}
