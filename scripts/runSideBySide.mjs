import { start } from "./run.mjs"

const COLOURS = process.stdout.isTTY ? { FORCE_COLOR: "1" } : {}

/** Runs a command to its end, and keeps what it prints. */
const runQuietly = ([command, ...args]) =>
  new Promise((resolve, reject) => {
    const child = start(command, args, COLOURS, { stdio: ["ignore", "pipe", "pipe"] })
    const output = []
    child.stdout.on("data", (data) => output.push(data))
    child.stderr.on("data", (data) => output.push(data))
    child.on("error", reject)
    child.on("close", (code) => resolve({ passed: code === 0, output: Buffer.concat(output).toString() }))
  })

/**
 * Runs commands at the same time. Each reports in a line when it ends, and one that fails also with all that it
 * printed, so that their outputs never mix.
 */
export const runSideBySide = async (commands) => {
  const failed = []
  await Promise.all(
    Object.entries(commands).map(async ([title, command]) => {
      const began = Date.now()
      const { passed, output } = await runQuietly(command)
      console.log(`${passed ? "✓" : "✗"} ${title} (${Math.round((Date.now() - began) / 1000)} s)`)
      if (passed) return
      console.log(`\n${output}`)
      failed.push(title)
    }),
  )
  if (failed.length > 0) throw new Error(`Failed: ${failed.join(", ")}`)
}
