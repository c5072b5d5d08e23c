/*
 * Runs npm ci only when the hash of package-lock.json differs from the one noted in node_modules.
 */
import { createHash } from "node:crypto"
import { readFile, writeFile } from "node:fs/promises"
import { join } from "node:path"

import { root, run } from "./run.mjs"

const STAMP = join(root, "node_modules", ".installed-lock")

/** Installs the packages when they are missing or older than the lock file. */
export const installPackages = async () => {
  const lock = createHash("sha256")
    .update(await readFile(join(root, "package-lock.json")))
    .digest("hex")
  const installed = await readFile(STAMP, "utf8").catch(() => undefined)
  if (installed === lock) return

  console.log("Installing packages (a minute the first time)...")
  await run("npm", ["ci", "--no-audit", "--no-fund"])
  // Comes last: npm ci deletes node_modules and the old stamp, and a failed one throws before this
  // line.
  await writeFile(STAMP, lock)
}
