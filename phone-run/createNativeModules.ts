import { createAnswers } from "./createAnswers"
import type { createNetwork } from "./createNetwork"
import { emptyOf } from "./emptyOf"
import { findMismatch } from "./findMismatch"
import type { NativeSpec } from "./readNativeSpecs"
import type { PhoneParts } from "./startPhone"

/** What asks for a module that there has to be. Some callers catch its failure, and go without the module. */
const DEMAND = /\b(getEnforcing|requireNativeModule|getReactNativeModule)\b/
/** Looked for in order to tell the app from one within Expo's own. */
const EXPO_GO = "ExpoGo"

/** The crash reporter hands over its whole settings. Native code leaves out what it can't take. */
const UNCHECKED = "initNativeSdk"

/** React Native's modules and its libraries', as far as the platform has them. They check what they are given. */
export const createNativeModules = (
  parts: PhoneParts,
  specs: Map<string, NativeSpec>,
  network: ReturnType<typeof createNetwork>,
) => {
  const answers = createAnswers(parts, network)
  const { platform, report, toApp } = parts
  /** Callbacks are given the app's own kinds of objects too. */
  const receive = (value: unknown) =>
    typeof value === "function" ? (...results: unknown[]) => value(...results.map(toApp)) : value

  const create = (name: string, { methods, aliases }: NativeSpec) => {
    const functions = methods.map(({ name: method, typeAnnotation }) => {
      const { params = [], returnTypeAnnotation } = typeAnnotation.typeAnnotation ?? typeAnnotation
      const check = (given: unknown[]) => {
        if (platform === "android" ? given.length !== params.length : given.length > params.length)
          return `takes ${params.length} arguments, and got ${given.length}`
        return params
          .map((param, index) =>
            param.optional && given[index] === undefined
              ? undefined
              : findMismatch(param.typeAnnotation, given[index], aliases, param.name),
          )
          .find(Boolean)
      }
      const call = (...given: unknown[]) => {
        const mismatch = method !== UNCHECKED && check(given)
        if (mismatch) report(new Error(`${name}.${method}: ${mismatch}`))

        const answer = answers[name]?.[method] ?? emptyOf(returnTypeAnnotation, aliases)
        const result = typeof answer === "function" ? answer(...given.map(receive)) : answer
        return returnTypeAnnotation?.type === "PromiseTypeAnnotation"
          ? Promise.resolve(result).then(toApp)
          : toApp(result)
      }
      return [method, call]
    })
    return Object.fromEntries(functions) as object
  }

  const modules = new Map<string, object>()
  return (name: string) => {
    const spec = specs.get(name)
    if (!spec) {
      const missing = new Error(`The platform has no native module ${name}`)
      if (name !== EXPO_GO && DEMAND.test(missing.stack!)) report(missing)
      return null
    }
    if (!modules.has(name)) modules.set(name, create(name, spec))
    return modules.get(name)
  }
}
