import { execFile, spawnSync } from "node:child_process"
import { existsSync } from "node:fs"
import { homedir, networkInterfaces } from "node:os"
import { promisify } from "node:util"

import { installPackages } from "../install.mjs"
import { main, run } from "../run.mjs"
import { BACKEND_PORT, startWithBackend } from "../startWithBackend.mjs"
import { findTools } from "./findTools.mjs"
import { forwardPort } from "./forwardPort.mjs"
import { getNetworkAddress } from "./getNetworkAddress.mjs"

const FORWARDING_INTERVAL = 3000

const machine = {
  system: process.platform,
  home: homedir(),
  env: process.env,
  exists: existsSync,
  runs: (command, ...args) => spawnSync(command, args).status === 0,
}

/** Again and again: emulators start, and cables come and go, while the app is built and used. */
const keepForwarding = (tool) => {
  const adb = async (...args) => (await promisify(execFile)(tool, args)).stdout
  const forward = () => forwardPort(adb, BACKEND_PORT).catch(() => {})
  setInterval(forward, FORWARDING_INTERVAL).unref()
}

const getIosAddress = (options) => {
  const isPhone = options.some((option) => ["-d", "--device"].includes(option.split("=")[0]))
  if (!isPhone) return undefined // simulators share the Mac's own "localhost"
  const address = getNetworkAddress(networkInterfaces())
  if (!address) throw new Error("This Mac is in no network. Connect it to the one that the phone is in.")
  return address
}

/** Builds the app for a phone or emulator, and starts it there with the local backend. */
main(async () => {
  const [platform, ...options] = process.argv.slice(2)
  const { sdk, adb } = findTools[platform](machine)
  const networkAddress = platform === "ios" ? getIosAddress(options) : undefined
  await installPackages()

  // The project may be there from a release, with another name and without plain HTTP.
  const channel = process.env.EXPO_PUBLIC_RELEASE_CHANNEL ?? "development"
  await run("npx", ["expo", "prebuild", "--platform", platform, "--no-clean", "--no-install"], {
    EXPO_PUBLIC_RELEASE_CHANNEL: channel,
  })

  if (adb) keepForwarding(adb)
  console.log(
    "\n  Building the app; the first time takes a while.\n  Sign in as ada@kivo.test with kivo-sample.\n",
  )
  startWithBackend([`run:${platform}`, ...options], networkAddress, sdk && { ANDROID_HOME: sdk })
})
