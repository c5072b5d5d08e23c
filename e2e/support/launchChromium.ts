/*
 * Starts Chromium through the `quietBrowser` executable in this folder, which gets the path of the
 * installed browser in CHROMIUM_PATH. Without an installed browser it throws before anything is
 * launched.
 */
import { join } from "node:path"

import { type Browser, chromium } from "playwright-core"

import { findBrowser } from "./findBrowser"

const QUIET = ["--disable-background-networking", "--disable-component-update", "--disable-sync"]

export const launchChromium = (browserArguments: string[]): Promise<Browser> => {
  const path = findBrowser("chromium")
  if (!path) throw new Error("No Chromium or Chrome found on the PATH")
  return chromium.launch({
    executablePath: join(__dirname, "quietBrowser"),
    env: { ...process.env, CHROMIUM_PATH: path },
    args: [...QUIET, ...browserArguments],
  })
}
