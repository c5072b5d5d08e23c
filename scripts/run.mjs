import { spawn } from "node:child_process"
import { fileURLToPath } from "node:url"

export const root = fileURLToPath(new URL("..", import.meta.url))

const EXPO = { EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" }

/** Starts a command in the project's folder, with its output on this terminal. */
export const start = (command, args, env = {}, options = {}) =>
  spawn(command, args, { cwd: root, stdio: "inherit", env: { ...process.env, ...EXPO, ...env }, ...options })

/** Runs a command to its end, and fails when it does. */
export const run = (command, args, env, options) =>
  new Promise((resolve, reject) => {
    const child = start(command, args, env, options)
    child.on("error", reject)
    child.on("exit", (code, signal) =>
      code === 0 ? resolve() : reject(new Error(`${command} ${args.join(" ")} ended with ${code ?? signal}`)),
    )
  })

/** Runs a script's steps; the first failure ends the script with one plain line. */
export const main = (steps) =>
  steps().catch((error) => {
    console.error(`\n${error.message}`)
    process.exit(1)
  })
