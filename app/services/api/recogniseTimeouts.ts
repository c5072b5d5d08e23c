/*
 * Measures how long each axios request takes and, if one fails as a network error after its own
 * timeout has passed, relabels the failure as a time-out. `retryFailedRequests`, which doesn't
 * repeat time-outs, sees the new code only if it is installed after this.
 */
import type { AxiosInstance, HttpRequest } from "./HttpClient"

type Failure = { config?: HttpRequest; code?: string }

/** Android reports a request that has run out of time as one without a connection. */
export const recogniseTimeouts = (axiosInstance: AxiosInstance) => {
  const startTimes = new WeakMap<object, number>()

  axiosInstance.interceptors.request.use((request) => {
    startTimes.set(request, Date.now())
    return request
  })
  axiosInstance.interceptors.response.use(undefined, (failure: Failure) => {
    const { code, config } = failure
    // Without a noted start this is minus infinity, and the failure stays as it is. With a timeout
    // of 10000, a failure after 10020 ms is relabelled, one after 300 ms isn't.
    const duration = Date.now() - (startTimes.get(config ?? {}) ?? Infinity)
    if (code === "ERR_NETWORK" && config?.timeout && duration >= config.timeout)
      Object.assign(failure, { code: "ECONNABORTED", message: "The request has run out of time" })
    return Promise.reject(failure)
  })
}
