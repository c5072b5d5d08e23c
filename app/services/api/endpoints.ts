import type { HttpRequest } from "./HttpClient"

/**
 * Names a request: its method and its path as the builder wrote it. Keys are compared exactly, so a
 * leading "/" counts.
 */
export const getRequestKey = ({ method, url }: HttpRequest) => `${method?.toLowerCase()} ${url}`

const openEndpoints = new Set([
  "get /v4/subject-area-categories",
  "get /v3/org-nodes/by-parent",
  "get /v1/version-blocker",
  "post /v4/events/off-session",
  "post /v3/users",
  "post v1/reset-password",
])

const shortCircuitedRequests = new Set([
  "post /v5/feed",
  "get /v4/career/filter",
  "post /v4/events/off-session",
  "post /v4/events",
])

const shortCircuitedPaths = /company|companies|job|jobs|offer|offers|company-ads|marketplace|v5\/users|posts/

const requestsWithIgnored429 = new Set(["post v5/categories", "post /v4/events/off-session"])

/** Purchases and scans. */
const singleRequests = /^(post|put) \/v3\/(purchase\/|activities\/[^/]+\/(undo-)?consume-ticket$)/

/** Those that leave everything as it is when they arrive twice. */
const repeatableRequests =
  /^(get|put|delete) |^post (v5\/categories|\/v3\/(departments\/follow|activities\/activity\/[^/]+\/save))$/

/** Repeating any other request could do twice what was asked for once. */
export const isRepeatableRequest = (requestKey: string) =>
  repeatableRequests.test(requestKey) && !isSingleRequest(requestKey)

/** Is never repeated by itself: whoever sent it decides what a missing answer means. */
const isSingleRequest = (requestKey: string) => singleRequests.test(requestKey)

/** Goes out without a bearer token. */
export const isOpenEndpoint = (requestKey: string) => openEndpoints.has(requestKey)

/** Goes out with a bearer token if there is one. */
export const isSemiOpenEndpoint = (requestKey: string) => requestKey === "post /v1/feature-flags"

/** Is held back while the server is under heavy load. */
export const shouldShortCircuitRequest = (requestKey: string) =>
  shortCircuitedRequests.has(requestKey) || shortCircuitedPaths.test(requestKey)

/** Says nothing about the server's load when it is refused. */
export const shouldIgnore429 = (requestKey: string) =>
  requestsWithIgnored429.has(requestKey) || requestKey.includes("auth")
