/*
 * Finds a browser for the tests and installs one where it can. `findBrowser` tries the path given
 * in the environment, then the known file names in the folders of the PATH; `installBrowser` turns
 * to apt only when that finds nothing, and looks again afterwards.
 */
import { accessSync, constants } from "node:fs"
import { delimiter, join } from "node:path"

import { run } from "./run.mjs"

const BROWSERS = {
  chromium: {
    files: ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"],
    givenPath: process.env.CHROMIUM_PATH,
    debianPackage: "chromium",
    help: "The browser tests need Chromium or Chrome on the PATH, or its path in CHROMIUM_PATH. Install it and run them again.",
  },
  firefox: {
    files: ["firefox-esr", "firefox"],
    givenPath: process.env.FIREFOX_PATH,
    debianPackage: "firefox-esr",
    help: "Without Firefox on the PATH, or its path in FIREFOX_PATH, the browser tests leave out their journeys in it.",
  },
}

/** The browser's path, or nothing when there is none. */
export const findBrowser = (name = "chromium") => {
  const { files, givenPath } = BROWSERS[name]
  const folders = (process.env.PATH ?? "").split(delimiter)
  const candidates = folders.flatMap((folder) => files.map((file) => join(folder, file)))
  // The given path comes first, so it wins over the PATH; when its variable is unset, `path &&`
  // skips it.
  return [givenPath, ...candidates].find((path) => path && isExecutable(path))
}

/**
 * `accessSync` answers by throwing, which is turned into false here.
 */
const isExecutable = (path) => {
  try {
    accessSync(path, constants.X_OK)
    return true
  } catch {
    return false
  }
}

/** Installs a browser where this user may do so with the system's package manager; says what to do elsewhere. */
export const installBrowser = async (name = "chromium") => {
  if (findBrowser(name)) return
  const { debianPackage, help } = BROWSERS[name]
  // Windows has no `getuid`, so there too the help is thrown instead of trying apt.
  if (process.getuid?.() !== 0) throw new Error(help)

  console.log(`Installing ${debianPackage}...`)
  try {
    await run("apt-get", ["update", "-qq"])
    await run("apt-get", ["install", "-y", "-qq", debianPackage])
  } catch {
    throw new Error(help)
  }
  if (!findBrowser(name)) throw new Error(help)
}
