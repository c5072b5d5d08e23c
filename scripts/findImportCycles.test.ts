/** @jest-environment node */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs"
import { tmpdir } from "node:os"
import { basename, join } from "node:path"

import { findImportCycles } from "./findImportCycles"

let folder: string
// Each test gets a folder of its own on the real disk, as the search reads its files from there.
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), "imports-"))
})
afterEach(() => rmSync(folder, { recursive: true }))

const paths = { "@/*": ["./*"] }
const tsconfig = { compilerOptions: { module: "esnext", moduleResolution: "bundler", paths } }

/**
 * Writes the files beside a tsconfig and gives the cycles as bare file names, since the folder's
 * name differs each time.
 */
const find = (files: Record<string, string>) => {
  const all = { "tsconfig.json": JSON.stringify(tsconfig), ...files }
  for (const [name, text] of Object.entries(all)) writeFileSync(join(folder, name), text)
  return findImportCycles(join(folder, "tsconfig.json")).map((cycle) => cycle.map((path) => basename(path)))
}

const TO_A = 'import { a } from "./a"'

it.each([
  ["names", 'import { b } from "./b"'],
  ["an alias of the folder", 'import { b } from "@/b"'],
  ["a value among types", 'import { type B, b } from "./b"'],
  ["a default beside types", 'import b, { type B } from "./b"'],
  ["everything", 'import * as b from "./b"'],
  ["only what it does", 'import "./b"'],
  ["what it passes on", 'export { b } from "./b"'],
  ["all that it passes on", 'export * from "./b"'],
])("finds modules that import each other: %s", (_, code) => {
  // `c.ts` imports `a.ts` as well, but nothing leads back to it, so it must stay out of the cycle.
  expect(find({ "a.ts": code, "b.ts": TO_A, "c.ts": TO_A })).toEqual([["a.ts", "b.ts"]])
})

it.each([
  ["types", 'import type { B } from "./b"'],
  ["names of types", 'import { type B } from "./b"'],
  ["types that it passes on", 'export type { B } from "./b"'],
  ["what is loaded later", 'export const load = () => import("./b")'],
])("lets pass what no module meets half-loaded: %s", (_, code) => {
  // `b.ts` still imports `a.ts`, so a cycle would show if the import in `a.ts` counted.
  expect(find({ "a.ts": code, "b.ts": TO_A })).toEqual([])
})

// On the web, `./b` means `b.web.ts`, which leads through `c.ts` back to `a.ts`; on phones it
// means the empty `b.ts`. `d.ts` imports itself on all three platforms, yet is listed once.
it("follows each platform's own files, and finds each longer way", () => {
  const files = { "a.ts": 'import "./b"', "b.ts": "", "c.ts": 'import "./a"', "d.ts": 'import "./d"' }
  expect(find({ ...files, "b.web.ts": 'import "./c"' })).toEqual([["a.ts", "b.web.ts", "c.ts"], ["d.ts"]])
})
