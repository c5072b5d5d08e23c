import type { ApisauceInstance, CancelToken } from "apisauce"

export type HttpClient = ApisauceInstance

/** What all clients of one `Api` send through. */
export type AxiosInstance = HttpClient["axiosInstance"]

/** A request as the client configures it: what transforms and retries work on. */
export type HttpRequest = NonNullable<Parameters<HttpClient["get"]>[2]> & {
  /** Whether the student whose token it carries is still signed in. */
  isStudentHere?: () => boolean
}

/** What one call may set apart from the client's defaults. */
export type RequestConfig = Pick<HttpRequest, "baseURL" | "timeout" | "cancelToken">

/** Sends one request and turns its outcome, good or bad, into one result object. */
export type RequestFunction<Result> = (client: HttpClient, config?: RequestConfig) => Promise<Result>

export type CancelTokenSource = ReturnType<typeof CancelToken.source>
