/*
 * Derives a small value that fits a spec's type, following aliases and the properties of objects
 * down to plain values.
 */
import { kindOfType } from "./kindOfType"
import type { NativeSpec, SpecType } from "./readNativeSpecs"

const EMPTY: Record<string, unknown> = { string: "", number: 0, boolean: false }

/** The least that native code could answer with. */
export const emptyOf = (type: SpecType | undefined, aliases: NativeSpec["aliases"]): unknown => {
  if (!type) return undefined
  if (type.type === "NullableTypeAnnotation") return null
  if (type.type === "TypeAliasTypeAnnotation") return emptyOf(aliases[type.name!], aliases)
  // The caller makes the promise, so only what it resolves to counts here.
  if (type.type === "PromiseTypeAnnotation") return emptyOf(type.elementType, aliases)

  const kind = kindOfType(type)
  if (kind === "array") return []
  if (kind !== "object") return EMPTY[kind ?? ""]
  // For a required string a and an optional number b, the result has a alone.
  const required = (type.properties ?? []).filter(({ optional }) => !optional)
  return Object.fromEntries(
    required.map(({ name, typeAnnotation }) => [name, emptyOf(typeAnnotation, aliases)]),
  )
}
