/*
 * Starts the local backend from command-line options, turning the port from text into a number,
 * and ends the process with status 1 when the start fails.
 */
import { parseArgs } from "node:util"

import { startBackend } from "./startBackend"

const { values } = parseArgs({
  options: {
    port: { type: "string", default: "4100" },
    host: { type: "string" },
    web: { type: "string" },
    log: { type: "boolean", default: false },
  },
})

startBackend({ ...values, port: Number(values.port) }).then(
  ({ url }) => console.log(`The local backend is ready at ${url}`),
  (error: Error) => {
    console.error(`The local backend did not start: ${error.message}`)
    process.exit(1)
  },
)
