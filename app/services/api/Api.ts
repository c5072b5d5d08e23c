/*
 * Gives out a fresh client for each call, while all clients of one instance share a single axios
 * instance and so its interceptors. A 429 answer that isn't ignored passes through `checkFor429`,
 * which turns the breaker on and starts the status loop. While the breaker is on, `isHeldBack`
 * picks out the requests that `shortCircuit` cancels. The loop sends its own status request
 * through `call` and turns the breaker off once enough good answers have been counted.
 */
import { create } from "apisauce"
import { action, makeObservable, observable } from "mobx"

import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { identityProvider } from "@/platform/identity/identityProvider"
import { delay } from "@/utils/delay"
import { Time } from "@/utils/Time"

import { toReportedError } from "./apiErrors"
import { apiMonitor } from "./apiMonitor"
import { cancelRequest } from "./cancelRequest"
import { type ApiConfig, DEFAULT_API_CONFIG, JSON_HEADERS } from "./apiConfig"
import { getRequestKey, shouldIgnore429, shouldShortCircuitRequest } from "./endpoints"
import type { AxiosInstance, HttpRequest, RequestConfig, RequestFunction } from "./HttpClient"
import { recogniseTimeouts } from "./recogniseTimeouts"
import { retryFailedRequests } from "./retryFailedRequests"
import { debug429 } from "./systems-status/debug429"
import { getSystemsStatus } from "./systems-status/getSystemsStatus"
import { transformBuilder } from "./transformBuilder"
import { userAgentHeader } from "./userAgentHeader"

const STATUS_CHECK_INTERVAL = 5 * Time.SECOND
/**
 * With a wait of five seconds before each check, the breaker stays on for at least 6 * 5 = 30
 * seconds.
 */
const OK_COUNT_TO_CLEAR = 6

/**
 * The way to the server's API. A "too many requests" answer trips the instance's circuit breaker: heavy
 * requests are held back until the server has been well for a while.
 */
export class Api {
  readonly config: ApiConfig
  circuitBreakerActive = false
  systemsStatusOkCount = 0

  private readonly axiosInstance: AxiosInstance

  constructor(config: ApiConfig = DEFAULT_API_CONFIG) {
    makeObservable(this, {
      circuitBreakerActive: observable,
      enableCircuitBreaker: action,
      disableCircuitBreaker: action,
    })
    this.config = config
    const { axiosInstance } = create({ baseURL: config.url, timeout: config.timeout })
    this.axiosInstance = axiosInstance
    recogniseTimeouts(axiosInstance)
    // Response interceptors run in the order in which they are added, so moving these lines
    // changes what each handler sees. The arrow fields passed here are already set, since class
    // fields are initialised before the constructor's body.
    axiosInstance.interceptors.response.use(undefined, this.checkFor429)
    retryFailedRequests(axiosInstance, this.isHeldBack)
  }

  /** All that the request function sends, now or later, is for whoever is signed in now. */
  call<Result>(requestFunction: RequestFunction<Result>, config?: RequestConfig): Promise<Result> {
    // Kept from the moment of the call, so that the check below can tell at sending time whether
    // somebody else has signed in since.
    const student = identityProvider.currentUser()
    const client = create({
      axiosInstance: this.axiosInstance,
      baseURL: this.config.url,
      headers: { ...JSON_HEADERS, ...userAgentHeader },
    })
    client.addRequestTransform(this.shortCircuit)
    client.addAsyncRequestTransform(transformBuilder(() => identityProvider.currentUser() === student))
    client.addMonitor(apiMonitor)
    return requestFunction(client, config)
  }

  enableCircuitBreaker() {
    this.circuitBreakerActive = true
    this.systemsStatusOkCount = 0
    void this.checkSystemsStatus()
  }

  disableCircuitBreaker() {
    this.circuitBreakerActive = false
  }

  /** One pass of a loop that ends when the breaker clears. */
  async checkSystemsStatus() {
    // The wait comes first, so the server gets a pause right after the 429 as well.
    await delay(STATUS_CHECK_INTERVAL)
    try {
      const result = await this.call(getSystemsStatus)
      if (result.kind !== "ok") {
        const error = new Error("Get systems status error")
        error.cause = toReportedError(result)
        crashReporter.reportError(error)
      } else if (result.status === "ok") this.systemsStatusOkCount += 1
      else this.systemsStatusOkCount = 0
    } catch (error) {
      crashReporter.reportError(error)
    }

    // Not awaited, so each pass finishes by itself instead of staying pending until the breaker
    // clears.
    if (this.systemsStatusOkCount < OK_COUNT_TO_CLEAR) void this.checkSystemsStatus()
    else this.disableCircuitBreaker()
  }

  /** Provokes the breaker, for developers. */
  debug429() {
    void this.call(debug429)
  }

  private readonly isHeldBack = (request: HttpRequest) =>
    this.circuitBreakerActive && shouldShortCircuitRequest(getRequestKey(request))

  private readonly shortCircuit = (request: HttpRequest) => {
    if (this.isHeldBack(request)) cancelRequest(request, "The server has too many requests")
  }

  private readonly checkFor429 = (failure: { response?: { status: number }; config?: HttpRequest }) => {
    if (
      failure.response?.status === 429 &&
      failure.config &&
      !shouldIgnore429(getRequestKey(failure.config))
    ) {
      // Enabling it again while it is on would start a second loop, and both would add to the same
      // count.
      if (!this.circuitBreakerActive) this.enableCircuitBreaker()
      this.systemsStatusOkCount = 0
    }
    // Rejecting again keeps the failure a failure for whoever handles it next; a plain return
    // would turn it into a success.
    return Promise.reject(failure)
  }
}
