import { installPackages } from "./install.mjs"
import { main, start } from "./run.mjs"

const BACKEND_PORT = process.env.BACKEND_PORT ?? "4100"
const APP_PORT = process.env.APP_PORT ?? "8081"

main(async () => {
  await installPackages()

  console.log("Starting the local backend...")
  const backend = start(process.execPath, ["--import", "tsx", "backend/main.ts", "--port", BACKEND_PORT])

  console.log("Starting the app; the first page takes a little while to compile...")
  const app = start(process.execPath, ["node_modules/expo/bin/cli", "start", "--web", "--port", APP_PORT], {
    EXPO_PUBLIC_RELEASE_CHANNEL: process.env.EXPO_PUBLIC_RELEASE_CHANNEL ?? "development",
    EXPO_PUBLIC_BACKEND_URL: process.env.EXPO_PUBLIC_BACKEND_URL ?? `http://localhost:${BACKEND_PORT}`,
  })
  console.log(`\n  Kivo: http://localhost:${APP_PORT}\n  Sign in as ada@kivo.test with kivo-sample.\n`)

  const stop = () => {
    backend.kill()
    app.kill()
  }
  process.on("SIGINT", stop).on("SIGTERM", stop)
  backend.on("exit", stop)
  app.on("exit", stop)
})
