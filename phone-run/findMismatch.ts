/*
 * Walks through a value along with its type from a spec, and returns a message on the first part
 * that doesn't fit, or undefined. Nullable types and aliases are resolved first, then the kinds
 * are compared, and then the parts of objects and arrays go through the same steps.
 */
import { kindOfType } from "./kindOfType"
import type { NativeSpec, SpecType } from "./readNativeSpecs"

const kindOf = (value: unknown) => (value === null ? "null" : Array.isArray(value) ? "array" : typeof value)

const getParts = (type: SpecType, value: object) => {
  if (Array.isArray(value))
    return value.map((part: unknown, index) => ({ part, type: type.elementType, name: `[${index}]` }))
  const parts = value as Record<string, unknown>
  if (!type.properties)
    return Object.entries(parts).map(([name, part]) => ({ part, type: undefined, name: `.${name}` }))
  // Properties that the type doesn't list go unnoticed. An optional one may be undefined, but null
  // is still compared with its type.
  return type.properties
    .filter(({ name, optional }) => !optional || parts[name] !== undefined)
    .map(({ name, typeAnnotation }) => ({ part: parts[name], type: typeAnnotation, name: `.${name}` }))
}

/** Says where a value isn't what native code takes, which ends the app on a phone or gets lost. */
export const findMismatch = (
  type: SpecType | undefined,
  value: unknown,
  aliases: NativeSpec["aliases"],
  path: string,
): string | undefined => {
  if (type?.type === "NullableTypeAnnotation")
    return value == null ? undefined : findMismatch(type.typeAnnotation, value, aliases, path)
  if (type?.type === "TypeAliasTypeAnnotation") return findMismatch(aliases[type.name!], value, aliases, path)

  const kind = kindOf(value)
  const wanted = type && kindOfType(type)
  // A type without a single kind accepts any value.
  if (type && !wanted) return undefined
  // NaN needs its own check, as its typeof is "number" too. Without a type, null and undefined
  // pass.
  if (wanted ? kind !== wanted || Number.isNaN(value) : ["function", "symbol", "bigint"].includes(kind))
    return `${path} is ${kind} ${String(value).slice(0, 80)}, and has to be ${wanted ?? "plain data"}`
  if (kind !== "object" && kind !== "array") return undefined
  // The path grows with each level: "it", "[1]" and ".digits" make "it[1].digits".
  return getParts(type ?? { type: "" }, value as object)
    .map(({ part, type: partType, name }) => findMismatch(partType, part, aliases, path + name))
    .find(Boolean)
}
