import type { FastifyRequest } from "fastify"

export type LoggedRequest = {
  method: string
  path: string
  query: unknown
  headers: FastifyRequest["headers"]
  body: unknown
  receivedAt: number
  /** Absent while the request is under way, and when the connection was dropped. */
  status?: number
}

const MAX_REQUESTS = 2000
const SERVICES =
  /^\/(student-app|auth|internals|uploads|identitytoolkit\.googleapis\.com|securetoken\.googleapis\.com)\//

export const isServicePath = (path: string) => SERVICES.test(path)
export const pathOf = (request: FastifyRequest) => request.url.split("?")[0]!.replace(/\/{2,}/g, "/")

/** Keeps what came in for the services, so that tests can tell what the app really sent. */
export const logRequest = async (request: FastifyRequest) => {
  const path = pathOf(request)
  if (request.method === "OPTIONS" || !isServicePath(path)) return

  const { method, query, headers, body } = request
  const entry: LoggedRequest = { method, path, query, headers, body: body ?? null, receivedAt: Date.now() }
  const { requests } = request.server.state
  requests.push(entry)
  if (requests.length > MAX_REQUESTS) requests.shift()
  request.logged = entry
}
