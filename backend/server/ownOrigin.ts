import type { FastifyReply, FastifyRequest } from "fastify"

/**
 * Stands in the sample data for the address under which the caller reached this server: "localhost" for a
 * browser, another name for a phone emulator.
 */
export const OWN_ORIGIN = "http://own-origin.invalid"

const originOf = (request: FastifyRequest) => `http://${request.host.replace(/[^\w.:[\]-]/g, "")}`

export const fillInOwnOrigin = async (request: FastifyRequest, _reply: FastifyReply, payload: unknown) =>
  typeof payload === "string" ? payload.replaceAll(OWN_ORIGIN, originOf(request)) : payload
