/*
 * Tries the change on the main activity in Expo's own template, so a template that no longer fits
 * fails here.
 */
import { execFileSync } from "node:child_process"

import { forgetOldLaunches } from "./withFreshLaunches"

test("the main activity that Expo writes forgets old launches, once", () => {
  const path = "package/android/app/src/main/java/com/helloworld/MainActivity.kt"
  // The O makes tar print the file instead of unpacking it.
  const written = execFileSync("tar", ["xzOf", "node_modules/expo/template.tgz", path], { encoding: "utf8" })
  const changed = forgetOldLaunches(written)
  expect(changed).toMatch(/setIntent\(.*ACTION_MAIN\)\)\n    }\n    super\.onCreate\(null\)/)
  expect(forgetOldLaunches(changed)).toBe(changed)
})
