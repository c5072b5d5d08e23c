import type { IAnyModelType, SnapshotIn } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

/**
 * The fields of a record from outside that a model can take in, so that one bad field doesn't cost the
 * others. The rest is reported and gets the model's defaults.
 */
export const fittingFields = <Model extends IAnyModelType>(
  model: Model,
  record: object,
): Partial<SnapshotIn<Model>> => {
  const fields = Object.entries(record).filter(([name]) => Object.hasOwn(model.properties, name))
  const misfits = fields.filter(([name, value]) => !model.properties[name].is(value)).map(([name]) => name)
  if (misfits.length > 0) logger.error(new Error(`${model.name} can't hold the given ${misfits.join(", ")}`))

  return Object.fromEntries(fields.filter(([name]) => !misfits.includes(name))) as Partial<SnapshotIn<Model>>
}
