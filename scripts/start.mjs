/*
 * Serves the app to browsers on this machine, together with the local backend.
 */
import { installPackages } from "./install.mjs"
import { main } from "./run.mjs"
import { startWithBackend } from "./startWithBackend.mjs"

const APP_PORT = process.env.APP_PORT ?? "8081"

main(async () => {
  await installPackages()

  console.log("Starting the app; the first page takes a little while to compile...")
  startWithBackend(["start", "--web", "--port", APP_PORT])
  // startWithBackend doesn't wait for its processes, so this appears while they start.
  console.log(`\n  Kivo: http://localhost:${APP_PORT}\n  Sign in as ada@kivo.test with kivo-sample.\n`)
})
