import { isCancel } from "apisauce"

import { delay } from "@/utils/delay"

import { getRequestKey, isRepeatableRequest } from "./endpoints"
import type { AxiosInstance, HttpRequest } from "./HttpClient"

const MAX_RETRIES = 3
const BASE_DELAY = 500

type RetriedRequest = HttpRequest & { retryCount?: number }
type FailedAttempt = { config?: RetriedRequest; response?: { status: number }; code?: string }

/** Whether an answer is that to a repetition: the request may have been carried out before. */
export const isRepeated = ({ config }: { config?: object }) =>
  ((config as RetriedRequest | undefined)?.retryCount ?? 0) > 0

/** A lost connection or a server's failure. After a time-out the user has waited long enough. */
const isWorthRetrying = ({ response, code }: FailedAttempt) =>
  response ? response.status >= 500 : code !== "ECONNABORTED" && code !== "ETIMEDOUT"

/**
 * Sends a failed request again, as it was: with the token and the trace id that it already has.
 * `isHeldBack` tells whether a request may not go out any more.
 */
export const retryFailedRequests = (
  axiosInstance: AxiosInstance,
  isHeldBack: (request: HttpRequest) => boolean,
) => {
  axiosInstance.interceptors.response.use(undefined, async (failure: FailedAttempt) => {
    const request = failure.config
    const retryCount = request?.retryCount ?? 0
    if (
      !request ||
      !isRepeatableRequest(getRequestKey(request)) ||
      isCancel(failure) ||
      !isWorthRetrying(failure) ||
      retryCount >= MAX_RETRIES
    ) {
      throw failure
    }

    await delay(BASE_DELAY * 2 ** retryCount)
    if (isHeldBack(request) || request.isStudentHere?.() === false) throw failure

    const retry: RetriedRequest = {
      ...request,
      retryCount: retryCount + 1,
      transformRequest: (body) => body, // it has been written as JSON already
    }
    return axiosInstance.request(retry)
  })
}
