import type { FastifyRequest } from "fastify"

import { readIdToken } from "../identity/tokens"
import { ApiError, notFound } from "./ApiError"

declare module "fastify" {
  interface FastifyContextConfig {
    /** "open" refuses a token, "optional" takes one when there is one. Without a value a token is needed. */
    access?: "open" | "optional"
  }
  interface FastifyRequest {
    /** The user whose token came with the request; empty when none did. */
    uid: string
  }
}

export const checkAccess = async (request: FastifyRequest) => {
  const { authorization } = request.headers
  const { access } = request.routeOptions.config

  if (access === "open") {
    if (authorization !== undefined) throw new ApiError(400, "This endpoint must be called without a token")
    return
  }
  if (access === "optional" && authorization === undefined) return

  const token = /^Bearer (\S+)$/.exec(authorization ?? "")?.[1]
  const user = token && readIdToken(request.server.state.identityUsers, token)
  if (!user) throw new ApiError(401, "Unauthorized")
  request.uid = user.uid
}

export const signedInAccount = (request: FastifyRequest) => {
  const account = request.server.state.accounts.find(({ userKey }) => userKey === request.uid)
  if (!account) throw notFound("Account")
  return account
}
