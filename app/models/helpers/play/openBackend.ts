import { Time } from "@/utils/Time"

import { buildServer } from "../../../../backend/server/buildServer"
import type { Send } from "./carry"
import { holdClock } from "./clock"

export type PlayedRequest = {
  method: "GET" | "POST" | "PUT" | "PATCH" | "DELETE"
  url: string
  headers?: Record<string, string>
  query?: Record<string, string>
  payload?: string | object
}

/** The local backend, in the same process. It is built once: its sample data takes a while. */
export const openBackend = async () => {
  const app = await buildServer({ log: false })
  await app.ready()
  const { state } = app
  const answer: Send = async (request) => {
    const { statusCode, body } = await holdClock(app.inject(request))
    return { status: statusCode, body }
  }

  /** The identity provider's fixture asks by `fetch`. */
  const fetch = async (
    url: string,
    { body, ...init }: Pick<PlayedRequest, "method" | "headers"> & { body: string },
  ) => {
    const reply = await answer({ ...init, url: new URL(url).pathname, payload: body })
    return { json: async () => JSON.parse(reply.body) }
  }
  Object.assign(globalThis, { fetch })
  // Nobody here renews them.
  for (const user of state.identityUsers) user.tokenSeconds = Time.DAY / Time.SECOND
  return { state, answer }
}
