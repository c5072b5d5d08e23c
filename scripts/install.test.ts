/*
 * Checks the entries of the lock file against package.json: its Node range and its decisions on
 * install scripts.
 */
import { minVersion, satisfies } from "semver"

import { packages } from "../package-lock.json"
import { allowScripts, engines } from "../package.json"

type Installed = { engines?: { node?: string }; hasInstallScript?: boolean }

const oldestNode = minVersion(engines.node)!
/**
 * The lock file lists the project itself under an empty path, which the filter drops.
 */
const installed = Object.entries(packages as Record<string, Installed>).filter(([path]) => path)
const getName = (path: string) => path.replace(/^.*node_modules\//, "")

test("every package runs on the oldest Node that we support", () => {
  const demanding = installed.filter(([, { engines }]) => !satisfies(oldestNode, engines?.node ?? "*"))
  expect(demanding.map(([path]) => getName(path))).toEqual([])
})

test("somebody has decided on every package's install script", () => {
  const scripted = installed.filter(([, { hasInstallScript }]) => hasInstallScript)
  // Only the keys count, so a refusal is a decision too.
  expect(Object.keys(allowScripts)).toEqual(expect.arrayContaining(scripted.map(([path]) => getName(path))))
})
