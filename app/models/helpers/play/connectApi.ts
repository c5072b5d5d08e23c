/*
 * Puts an adapter in place of the HTTP transport of the client's axios instance, so that requests
 * go to `send` and the app's code above it runs unchanged. Replies and failures are given the
 * shape that axios gives them, since the client tells them apart by it.
 */
import type { Api, HttpRequest } from "@/services/api/ApiIndex"
import { Time } from "@/utils/Time"
import { TimeLimitError, withTimeLimit } from "@/utils/withTimeLimit"

import type { Send } from "./carry"
import type { PlayedRequest } from "./openBackend"

/** Has the app's own client send through the network of a random test. */
export const connectApi = (api: Api, send: Send) => {
  // A base path `/student-app` and a url `/jobs` join to `/student-app/jobs`, without the double
  // slash.
  const { pathname } = new URL(api.config.url)
  const toPlayedRequest = ({ url, method, headers, params, data }: HttpRequest): PlayedRequest => ({
    method: method!.toUpperCase() as PlayedRequest["method"],
    url: `${pathname}/${url}`.replaceAll("//", "/"),
    headers: { ...headers } as Record<string, string>,
    query: params as Record<string, string>,
    payload: data as string,
  })

  const adapter = async (config: HttpRequest) => {
    const cancellation = config.cancelToken?.promise.then((reason) => Promise.reject(reason))
    try {
      // In axios a timeout of 0 means none. Here an hour ends even a request that is never
      // answered.
      const answer = withTimeLimit(send(toPlayedRequest(config)), config.timeout || Time.HOUR)
      const { status, body } = await Promise.race(cancellation ? [answer, cancellation] : [answer])
      const response = { status, statusText: "", data: body, headers: {}, config }
      if (status < 300) return response
      throw Object.assign(new Error(`Status ${status}`), { code: "ERR_BAD_REQUEST", response })
    } catch (failure) {
      // The code by which axios marks a timeout.
      if (failure instanceof TimeLimitError) Object.assign(failure, { code: "ECONNABORTED" })
      throw Object.assign(failure as Error, { config })
    }
  }
  void api.call(async ({ axiosInstance }) => Object.assign(axiosInstance.defaults, { adapter }))
}
