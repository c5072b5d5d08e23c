import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { getUserToken } from "@/services/auth/getUserToken"
import { generateUid } from "@/utils/generateUid"
import { maskSecrets } from "@/utils/secrets"
import { Time } from "@/utils/Time"
import { withTimeLimit } from "@/utils/withTimeLimit"

import { cancelRequest } from "./cancelRequest"
import { getRequestKey, isOpenEndpoint, isSemiOpenEndpoint } from "./endpoints"
import type { HttpRequest } from "./HttpClient"
import { SCAN_SESSION_HEADER } from "./scanSessionHeader"
import { retryWithExponentialBackoff } from "./retryWithExponentialBackoff"

/** Enough for all tries that fail at once. The provider's own limit is a minute for each. */
const TOKEN_LIMIT = 15 * Time.SECOND

/** What a scan waits for a token that has to be renewed. Later scans have it. */
const RENEWAL_LIMIT = 2 * Time.SECOND

type IsStudentHere = NonNullable<HttpRequest["isStudentHere"]>

/** Builds the transform that gives each request its bearer token and its trace id before it goes out. */
export const transformBuilder = (isStudentHere: IsStudentHere) => async (request: HttpRequest) => {
  const requestKey = getRequestKey(request)
  if (SCAN_SESSION_HEADER in (request.headers ?? {})) await addTokenAtHand(request, isStudentHere)
  else if (!isOpenEndpoint(requestKey)) await setBearerToken(request, requestKey, isStudentHere)

  const traceId = generateUid("zyr-trace")
  leaveBreadcrumb(traceId, request)
  request.headers = { "x-zyr-trace": traceId, ...request.headers }
}

/** What one student has asked for must not go out in the name of the next, nor once they have signed out. */
const addToken = (request: HttpRequest, token: string, isStudentHere: IsStudentHere) => {
  if (!isStudentHere()) throw new Error("The student has left")
  request.isStudentHere = isStudentHere
  request.headers = { Authorization: `Bearer ${token}`, ...request.headers }
}

/** A scan session is a right of its own: nobody at the door waits for a token, or needs an account. */
const addTokenAtHand = async (request: HttpRequest, isStudentHere: IsStudentHere) => {
  try {
    addToken(request, await withTimeLimit(getUserToken(), RENEWAL_LIMIT), isStudentHere)
  } catch {
    // The session will do.
  }
}

const setBearerToken = async (request: HttpRequest, requestKey: string, isStudentHere: IsStudentHere) => {
  try {
    const token = await withTimeLimit(retryWithExponentialBackoff(getUserToken), TOKEN_LIMIT)
    addToken(request, token, isStudentHere)
  } catch (error) {
    if (!isSemiOpenEndpoint(requestKey)) cancelRequest(request, "No bearer token")
    crashReporter.reportError(error, `Failed to set bearer token on ${requestKey}`)
  }
}

const leaveBreadcrumb = (traceId: string, { method, url, headers, timeout, data }: HttpRequest) => {
  try {
    crashReporter.event(traceId, {
      meta: { method, url, headers: maskSecrets({ ...headers }), ...(timeout !== undefined && { timeout }) },
      payload: JSON.stringify(maskSecrets({ ...data })),
    })
  } catch {
    // A body that can't be written down must not stop its request.
  }
}
