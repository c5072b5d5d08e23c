/*
 * Runs a real HTTP server on this machine, so that tests can see what a client sends and how it
 * takes answers, lost connections and silence. A request is recorded once its body is complete,
 * and then uses up the next reply.
 */
import { createServer, type IncomingHttpHeaders } from "node:http"
import type { AddressInfo } from "node:net"

type SeenRequest = { method?: string; url?: string; headers: IncomingHttpHeaders; body: string }
type Reply = { status?: number; body?: unknown; drop?: boolean; hang?: boolean }

/** A server for tests that keeps what came over the wire. `replies` are used up first, then comes `{}`. */
export const startTestServer = async () => {
  const requests: SeenRequest[] = []
  const replies: Reply[] = []

  const server = createServer(async (request, response) => {
    let body = ""
    for await (const chunk of request) body += chunk
    requests.push({ method: request.method, url: request.url, headers: request.headers, body })

    const reply = replies.shift() ?? {}
    if (reply.drop) return void request.socket.destroy()
    // The client has to give up by itself; `stop` doesn't resolve while such a connection is open.
    if (reply.hang) return
    response.writeHead(reply.status ?? 200, { "content-type": "application/json", connection: "close" })
    response.end(typeof reply.body === "string" ? reply.body : JSON.stringify(reply.body ?? {}))
  })
  // Port 0 lets the system pick a free one, which `url` can read only once the server listens.
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve))

  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    requests,
    replies,
    reset: () => {
      // Emptied in place, because the server and the tests share these arrays.
      requests.length = 0
      replies.length = 0
    },
    stop: () => new Promise((resolve) => server.close(resolve)),
  }
}
