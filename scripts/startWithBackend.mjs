import { start } from "./run.mjs"

export const BACKEND_PORT = process.env.BACKEND_PORT ?? "4100"

/**
 * Starts the local backend, and with it an Expo command whose app talks to it. When one ends, so does the other. Only
 * with a network address can other machines reach the backend.
 */
export const startWithBackend = (command, networkAddress, env) => {
  console.log("Starting the local backend...")
  const listening = ["--port", BACKEND_PORT, ...(networkAddress ? ["--host", "0.0.0.0"] : [])]
  const backend = start(process.execPath, ["--import", "tsx", "backend/main.ts", ...listening])

  const app = start(process.execPath, ["node_modules/expo/bin/cli", ...command], {
    EXPO_PUBLIC_RELEASE_CHANNEL: process.env.EXPO_PUBLIC_RELEASE_CHANNEL ?? "development",
    EXPO_PUBLIC_BACKEND_URL:
      process.env.EXPO_PUBLIC_BACKEND_URL ?? `http://${networkAddress ?? "localhost"}:${BACKEND_PORT}`,
    ...env,
  })

  const stop = () => {
    backend.kill()
    app.kill()
  }
  process.on("SIGINT", stop).on("SIGTERM", stop)
  for (const child of [backend, app])
    child.on("exit", (code) => {
      process.exitCode ||= code ?? 0
      stop()
    })
}
