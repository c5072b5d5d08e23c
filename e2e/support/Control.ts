export type SeenRequest = {
  method: string
  path: string
  query: Record<string, string>
  headers: Record<string, string>
  body: unknown
}

export type NextReply = {
  method: string
  path: string
  status?: number
  body?: unknown
  delayMs?: number
  drop?: boolean
  times?: number
}

/** The backend's own controls, for tests: what came in, and what it answers next. */
export const controlOf = (url: string) => {
  const send = async (method: string, path: string, body?: unknown) => {
    const response = await fetch(`${url}/control${path}`, {
      method,
      headers: body === undefined ? {} : { "content-type": "application/json" },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    if (!response.ok)
      throw new Error(`${method} /control${path}: ${response.status} ${await response.text()}`)
    return response
  }

  return {
    reset: () => send("POST", "/reset"),
    replyWith: (reply: NextReply) => send("POST", "/replies", reply),
    requests: async (path?: string): Promise<SeenRequest[]> => {
      const all = (await (await send("GET", "/requests")).json()) as SeenRequest[]
      return all.filter((request) => request.method !== "OPTIONS" && (!path || request.path === path))
    },
    mails: async () => (await (await send("GET", "/mails")).json()) as { to: string; link: string }[],
    forgetRequests: () => send("DELETE", "/requests"),
    setFlags: (flags: Record<string, boolean>) => send("PATCH", "/flags", flags),
    changeUser: (email: string, changes: Record<string, unknown>) =>
      send("PATCH", `/users/${encodeURIComponent(email)}`, changes),
  }
}
