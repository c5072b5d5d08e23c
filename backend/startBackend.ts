import type { AddressInfo } from "node:net"

import { buildServer } from "./server/buildServer"

type Options = {
  /** 0 takes any free port. */
  port: number
  /** A folder with a built browser app, served from the same origin. */
  web?: string
  /** Prints a line for each request. */
  log?: boolean
}

/** Starts the local backend with fresh sample data. It listens on this machine's loopback addresses only. */
export const startBackend = async ({ port, web, log = false }: Options) => {
  const app = await buildServer({ web, log })
  await app.listen({ port, host: "localhost" })
  const address = app.server.address() as AddressInfo
  return { url: `http://localhost:${address.port}`, close: () => app.close() }
}
