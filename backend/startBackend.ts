import type { AddressInfo } from "node:net"

import { buildServer } from "./server/buildServer"

type Options = {
  /** 0 takes any free port. */
  port: number
  /** "0.0.0.0" lets phones in the same network in. */
  host?: string
  /** A folder with a built browser app, served from the same origin. */
  web?: string
  /** Prints a line for each request. */
  log?: boolean
}

/** Starts the local backend with fresh sample data. Without a host, only this machine can reach it. */
export const startBackend = async ({ port, host = "localhost", web, log = false }: Options) => {
  const app = await buildServer({ web, log })
  await app.listen({ port, host })
  const address = app.server.address() as AddressInfo
  return { url: `http://localhost:${address.port}`, close: () => app.close() }
}
