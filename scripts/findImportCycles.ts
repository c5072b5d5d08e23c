/*
 * Finds modules that import each other when the code runs. `readImports` collects the static
 * imports of each project file, leaving out those that bring only types. `findImportCycles` then
 * walks them once per platform, as the same import can lead to different files, and merges what
 * the walks find.
 */
import { readFileSync } from "node:fs"
import { dirname } from "node:path"

import ts from "typescript"

/** Each platform takes files of its own, `Map.web.tsx` before `Map.tsx`. */
const SUFFIXES = [
  [".web", ""],
  [".ios", ".native", ""],
  [".android", ".native", ""],
]

const hasOnlyTypes = (statement: ts.ImportDeclaration | ts.ExportDeclaration) => {
  if (ts.isExportDeclaration(statement) && statement.isTypeOnly) return true
  if (ts.isImportDeclaration(statement)) {
    if (statement.importClause?.phaseModifier === ts.SyntaxKind.TypeKeyword) return true
    // A default import is a value, even with nothing but types beside it.
    if (statement.importClause?.name) return false
  }
  const names = ts.isImportDeclaration(statement)
    ? statement.importClause?.namedBindings
    : statement.exportClause
  // `import "./b"`, `import * as b` and `export *` have no list of names to judge, so they count
  // as code.
  if (!names || !(ts.isNamedImports(names) || ts.isNamedExports(names))) return false
  // `every` is true of an empty list, so without the length check `import {} from "./b"` would
  // pass for types.
  return names.elements.length > 0 && names.elements.every((name) => name.isTypeOnly)
}

/** Types are gone before the code runs, and what `import()` brings later can't meet a half-loaded module. */
const readImports = (path: string) =>
  ts
    .createSourceFile(path, readFileSync(path, "utf8"), ts.ScriptTarget.Latest)
    .statements.filter((statement) => ts.isImportDeclaration(statement) || ts.isExportDeclaration(statement))
    .filter((statement) => !hasOnlyTypes(statement))
    .flatMap(({ moduleSpecifier: name }) => (name && ts.isStringLiteral(name) ? name.text : []))

/** The ways on which modules of a TypeScript project load themselves again, each as the list of its files. */
export const findImportCycles = (tsconfig: string) => {
  const { config } = ts.readConfigFile(tsconfig, ts.sys.readFile)
  const project = ts.parseJsonConfigFileContent(config, ts.sys, dirname(tsconfig))
  // Has only the project's own files, so a way that leads into a package ends there.
  const imports = new Map(project.fileNames.map((path) => [path, readImports(path)]))

  const findWith = (moduleSuffixes: string[]) => {
    const options = { ...project.options, moduleSuffixes }
    const cache = ts.createModuleResolutionCache(dirname(tsconfig), (name) => name, options)
    const resolve = (name: string, from: string) =>
      ts.resolveModuleName(name, from, options, ts.sys, cache).resolvedModule?.resolvedFileName

    const cycles: string[][] = []
    const seen = new Set<string>()
    // Goes depth first, with `way` holding the files that led here. From `a` to `b` and back to
    // `a`, the way is `[a, b]` and is recorded from where `a` stands in it. This check must
    // precede the one of `seen`, as a file on the way has been seen already.
    const follow = (path: string, way: string[]) => {
      if (way.includes(path)) cycles.push(way.slice(way.indexOf(path)))
      if (seen.has(path)) return
      seen.add(path)
      for (const name of imports.get(path) ?? []) {
        const next = resolve(name, path)
        if (next) follow(next, [...way, path])
      }
    }
    project.fileNames.forEach((path) => follow(path, []))
    return cycles
  }

  const cycles = SUFFIXES.flatMap(findWith)
  // Sorted file names serve as the key, so `[a, b]` and `[b, a]`, or the same cycle on two
  // platforms, become one.
  return [...new Map(cycles.map((cycle) => [[...cycle].sort().join(), cycle])).values()]
}
