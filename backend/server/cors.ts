/*
 * Puts the CORS headers on replies to loopback pages and answers each OPTIONS request itself with
 * an empty 204.
 */
import type { FastifyReply, FastifyRequest } from "fastify"

/**
 * `URL.hostname` drops the port but keeps the brackets of an IPv6 address, so `[::1]` has to be
 * listed with them.
 */
const LOOPBACK_HOSTS = ["localhost", "127.0.0.1", "[::1]"]

const isLoopback = (origin: string) => {
  try {
    // An origin such as `null` is no URL and makes the constructor throw, which counts as not
    // loopback.
    return LOOPBACK_HOSTS.includes(new URL(origin).hostname)
  } catch {
    return false
  }
}

/** Lets pages from any port of this machine call the backend, and no others. */
export const allowLoopbackOrigins = async (request: FastifyRequest, reply: FastifyReply) => {
  const { origin } = request.headers
  if (origin !== undefined && isLoopback(origin)) {
    reply.headers({
      "access-control-allow-origin": origin,
      "access-control-expose-headers": "date, content-length, x-cloud-trace-context",
      vary: "origin",
    })
  }
  if (request.method !== "OPTIONS") return

  // Other origins get this 204 too, but without an allowed origin, so their browsers still refuse
  // the call.
  return reply
    .code(204)
    .headers({
      "access-control-allow-methods": "GET, POST, PUT, PATCH, DELETE",
      "access-control-allow-headers":
        request.headers["access-control-request-headers"] ??
        "authorization, content-type, accept, x-zyr-trace, x-scan-session-id",
      "access-control-max-age": "600",
    })
    .send()
}
