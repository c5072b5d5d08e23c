/*
 * Prints each import cycle of the project, its first file repeated at the end, and fails if any
 * exist.
 */
import { relative } from "node:path"

import { findImportCycles } from "./findImportCycles"

const cycles = findImportCycles("tsconfig.json")
for (const cycle of cycles) {
  const [first = ""] = cycle
  console.error(
    `These modules import each other:\n  ${[...cycle, first].map((path) => relative(".", path)).join("\n  ")}\n`,
  )
}
if (cycles.length > 0) process.exitCode = 1
