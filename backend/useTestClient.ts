/*
 * Starts a real backend on a free port and talks to it over HTTP. The import above the others puts
 * Node's own `fetch` back, which `call` then uses. `signIn` returns headers that can be handed
 * straight to `call`.
 */
import "./useNodeFetch"

import { startBackend } from "./startBackend"

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each test knows which reply it expects
type Reply = { status: number; headers: Headers; body: any }

/** A running backend, and a short way to call it. */
export const startTestClient = async (options: { web?: string } = {}) => {
  const { url, close } = await startBackend({ port: 0, ...options })

  const call = async (
    method: string,
    path: string,
    body?: unknown,
    headers: Record<string, string> = {},
  ): Promise<Reply> => {
    const response = await fetch(url + path, {
      method,
      headers: { ...(body !== undefined && { "content-type": "application/json" }), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    // Some replies are pages or pictures, so the body is read as text and parsed just when its
    // type says JSON.
    const text = await response.text()
    const isJson = response.headers.get("content-type")?.includes("json")
    return { status: response.status, headers: response.headers, body: isJson ? JSON.parse(text) : text }
  }

  const signIn = async (email: string, password = "kivo-sample") => {
    const path = "/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword"
    const { body } = await call("POST", path, { email, password })
    return { authorization: `Bearer ${body.idToken}` }
  }

  return { url, close, call, signIn }
}

/** A backend that runs for the tests of a file. */
export const useTestClient = () => {
  // Callers get this object before the backend runs, so it is filled later and never replaced.
  const backend = {} as Awaited<ReturnType<typeof startTestClient>>
  beforeAll(async () => {
    Object.assign(backend, await startTestClient())
  })
  // If the start failed, there is no `close` to call.
  afterAll(() => backend.close?.())
  return backend
}
