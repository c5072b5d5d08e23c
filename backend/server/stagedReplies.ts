import { Readable } from "node:stream"
import { setTimeout as wait } from "node:timers/promises"

import type { FastifyReply, FastifyRequest } from "fastify"

import { pathOf } from "./requestLog"

/** What the next matching requests get in place of the real reply. */
export type StagedReply = {
  method?: string
  /** As on the wire; `*` stands for one segment. */
  path: string
  status?: number
  body?: unknown
  delayMs?: number
  /** The request never arrives. */
  drop?: boolean
  /** The request is carried out, but its answer never arrives. */
  lose?: boolean
  times: number
}

const matches = (staged: StagedReply, method: string, path: string) => {
  if (staged.method && staged.method.toUpperCase() !== method) return false
  const expected = staged.path.split("/")
  const actual = path.split("/")
  return (
    expected.length === actual.length &&
    expected.every((segment, index) => segment === "*" || segment === actual[index])
  )
}

const takeReply = (replies: StagedReply[], method: string, path: string) => {
  const index = replies.findIndex((staged) => matches(staged, method, path))
  const staged = replies[index]
  if (staged && --staged.times <= 0) replies.splice(index, 1)
  return staged
}

/** A staged reply with only a delay holds the request up, and the real reply follows. */
export const sendStagedReply = async (request: FastifyRequest, reply: FastifyReply) => {
  const path = pathOf(request)
  if (request.method === "OPTIONS" || path.startsWith("/control/")) return

  const staged = takeReply(request.server.state.stagedReplies, request.method, path)
  if (!staged) return
  if (staged.delayMs) await wait(staged.delayMs, undefined, { ref: false })
  if (staged.drop) {
    reply.hijack()
    request.raw.socket.destroy()
    return
  }
  request.isAnswerLost = staged.lose === true
  if (staged.status === undefined && staged.body === undefined) return

  reply.code(staged.status ?? 200)
  if (staged.body === undefined) return reply.send()
  return reply.type("application/json; charset=utf-8").send(JSON.stringify(staged.body))
}

/** Breaks off in the middle: a browser would send a request again whose answer hasn't begun. */
export const loseAnswer = async (request: FastifyRequest, reply: FastifyReply, payload: unknown) => {
  if (!request.isAnswerLost) return payload
  reply.removeHeader("content-length")
  return Readable.from(breakOff())
}

async function* breakOff() {
  yield " "
  throw new Error("The answer was to get lost")
}
