import { CancelToken } from "apisauce"

import type { HttpRequest } from "./HttpClient"

/** Cancels a request that hasn't been sent yet: it never will be, and its caller sees "cancelled". */
export const cancelRequest = (request: HttpRequest, reason: string) => {
  const { token, cancel } = CancelToken.source()
  cancel(reason, request)
  request.cancelToken = token
}
