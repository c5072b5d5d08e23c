/*
 * Learns from source text which native modules Expo links on a platform, and which functions and
 * classes each offers. `readExpoModules` asks the autolinking tool for the linked packages and
 * looks in their folders for the Swift or Kotlin files of the named classes. `readParts` turns
 * each file's text into a tree, calling itself for the block of each nested class.
 */
import { execFileSync } from "node:child_process"
import { readdirSync, readFileSync } from "node:fs"
import { join } from "node:path"

import type { Platform } from "./Platform"

export type ExpoParts = {
  functions: { name: string; isAsync: boolean }[]
  classes: Record<string, ExpoParts>
}

type Linked = {
  packageName: string
  modules?: { class: string }[]
  projects?: { modules: { classifier: string }[] }[]
}

/**
 * Counts braces from the first one after `start` until they balance, so the block runs from its
 * keyword through its closing brace.
 */
const readBlock = (code: string, start: number) => {
  let depth = 0
  for (let at = code.indexOf("{", start); at < code.length; at++) {
    if (code[at] === "{") depth++
    if (code[at] === "}") depth--
    if (depth === 0) return code.slice(start, at + 1)
  }
  return code.slice(start)
}

/** Expo's modules describe themselves alike in Kotlin and in Swift. */
const readParts = (code: string): ExpoParts => {
  const inner = [...code.matchAll(/\b(Class|View)\("?(\w+)/g)].map(({ 1: kind, 2: name = "", index }) => ({
    kind,
    name,
    block: readBlock(code, index),
  }))
  // With the nested blocks cut out, a function of a class or view isn't taken for one of the
  // module itself.
  const own = inner.reduce((rest, { block }) => rest.replace(block, ""), code)
  // `AsyncFunction("load")` gives `load` with `isAsync` true, `Function<Int>("size")` gives `size`
  // with false.
  const functions = [...own.matchAll(/\b(Async)?Function(?:<[^(]*>)?\("(\w+)"/g)]
  return {
    functions: functions.map(([, isAsync, name = ""]) => ({ name, isAsync: Boolean(isAsync) })),
    classes: Object.fromEntries(
      inner
        .filter(({ kind }) => kind === "Class")
        .map(({ name, block }) => [name, readParts(block.slice(block.indexOf("{")))]),
    ),
  }
}

/** Expo's native modules that a platform has, by name. */
export const readExpoModules = (platform: Platform) => {
  const resolve = ["resolve", "--platform", platform, "--json"]
  const answer = execFileSync("node_modules/.bin/expo-modules-autolinking", resolve, { encoding: "utf8" })
  const { modules } = JSON.parse(answer) as { modules: Linked[] }

  const found = new Map<string, ExpoParts>()
  for (const linked of modules) {
    // A Kotlin class comes with its package, so `com.example.MapModule` becomes `MapModule.kt`.
    const classes = [
      ...(linked.modules ?? []).map((module) => `${module.class}.swift`),
      ...(linked.projects ?? []).flatMap((project) =>
        project.modules.map(({ classifier }) => `${classifier.split(".").at(-1)}.kt`),
      ),
    ]
    if (classes.length === 0) continue
    const folder = join("node_modules", linked.packageName)
    const files = readdirSync(folder, { recursive: true }) as string[]
    // The slash keeps `MapModule.kt` from matching `OldMapModule.kt`.
    for (const path of files.filter((path) => classes.some((name) => path.endsWith(`/${name}`)))) {
      const code = readFileSync(join(folder, path), "utf8")
      const name = /\b(?:Name\(|moduleName = )"(\w+)"/.exec(code)?.[1]
      if (name) found.set(name, readParts(code))
    }
  }
  return found
}
