import { accessSync, constants } from "node:fs"
import { delimiter, join } from "node:path"

import { run } from "./run.mjs"

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"]
const HELP =
  "The browser tests need Chromium or Chrome on the PATH, or its path in CHROMIUM_PATH. Install it and run them again."

/** The browser's path, or nothing when there is none. */
export const findBrowser = () => {
  const folders = (process.env.PATH ?? "").split(delimiter)
  const candidates = folders.flatMap((folder) => NAMES.map((name) => join(folder, name)))
  return [process.env.CHROMIUM_PATH, ...candidates].find((path) => path && isExecutable(path))
}

const isExecutable = (path) => {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** Installs Chromium where this user may do so with the system's package manager; says what to do elsewhere. */
export const installBrowser = async () => {
  if (findBrowser()) return
  if (process.getuid?.() !== 0) throw new Error(HELP)

  console.log("Installing Chromium...")
  try {
    await run("apt-get", ["update", "-qq"])
    await run("apt-get", ["install", "-y", "-qq", "chromium"])
  } catch {
    throw new Error(HELP)
  }
  if (!findBrowser()) throw new Error(HELP)
}
