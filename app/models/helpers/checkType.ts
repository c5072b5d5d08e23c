import type { IAnyType } from "mobx-state-tree"

import { kindOf } from "@/utils/kindOf"

/**
 * Throws when a type can't hold a value. Unlike the library's own check, the error names only the fields and what
 * kind of thing each holds: it ends up in reports, and a record may tell of people or hold a ticket's key.
 */
export const checkType = (type: IAnyType, value: unknown) => {
  const misfits = new Map<string, string>()
  for (const { context, value: found } of type.validate(value, [{ path: "", type }])) {
    const path = context.map((step) => step.path).join("/") || "/"
    // Of a choice of types, the first error names them all.
    if (!misfits.has(path)) misfits.set(path, `${path} is ${kindOf(found)}, not ${context.at(-1)?.type.name}`)
  }
  if (misfits.size > 0) throw new Error(`${type.name} can't hold this: ${[...misfits.values()].join("; ")}`)
}
