import { readdirSync, readFileSync } from "node:fs"
import { createRequire } from "node:module"
import { dirname, join } from "node:path"

import type { Platform } from "./Platform"

/** A type as React Native's own generator of native code reads it. */
export type SpecType = {
  type: string
  name?: string
  typeAnnotation?: SpecType
  elementType?: SpecType
  properties?: SpecProperty[]
  params?: SpecProperty[]
  returnTypeAnnotation?: SpecType
}
type SpecProperty = { name: string; optional?: boolean; typeAnnotation: SpecType }

export type NativeSpec = { methods: SpecProperty[]; aliases: Record<string, SpecType> }

type ParsedModule = {
  type: string
  moduleName: string
  aliasMap: Record<string, SpecType>
  spec: { methods: SpecProperty[] }
}

const load = createRequire(require.resolve("react-native/package.json"))
const { combineSchemasInFileList: parse } = load(
  "@react-native/codegen/lib/cli/combine/combine-js-to-schema.js",
) as { combineSchemasInFileList(folders: string[], platform: Platform, exclude: RegExp): { modules: object } }

const CODE = { android: /\.(kt|java)$|ReactCommon.*\.h$/, ios: /\.mm$|ReactCommon.*\.h$/ }
const GENERATED = /FBReactNativeSpec/

/** Native code names the specs that it implements; on iOS, a class may be named after one instead. */
const findImplemented = (folder: string, platform: Platform) => {
  const files = (readdirSync(folder, { recursive: true }) as string[]).filter(
    (path) => CODE[platform].test(path) && !GENERATED.test(path),
  )
  const names = files.flatMap((path) =>
    [
      ...readFileSync(join(folder, path), "utf8").matchAll(
        /\b(?:RCT)?(Native\w+?)(?:(?:Cxx)?Spec(?:JSI)?|Cls)\b/g,
      ),
    ].map(([, name]) => name),
  )
  return new Set(names)
}

/** The native modules of React Native and of the app's libraries that a platform has, by the names of their kind. */
export const readNativeSpecs = (platform: Platform) => {
  const { dependencies } = load(join(process.cwd(), "package.json")) as { dependencies: object }
  const specs = new Map<string, NativeSpec>()
  for (const name of Object.keys(dependencies)) {
    const path = join(process.cwd(), "node_modules", name, "package.json")
    const { codegenConfig } = load(path) as { codegenConfig?: { jsSrcsDir?: string } }
    if (!codegenConfig) continue

    const folder = dirname(path)
    const { modules } = parse([join(folder, codegenConfig.jsSrcsDir ?? "src")], platform, /__tests__/)
    const implemented = findImplemented(folder, platform)
    for (const [specName, module] of Object.entries(modules) as [string, ParsedModule][])
      if (module.type === "NativeModule" && implemented.has(specName))
        specs.set(module.moduleName, { methods: module.spec.methods, aliases: module.aliasMap })
  }
  return specs
}
