import { type IAnyModelType, type Instance, resolveIdentifier, types } from "mobx-state-tree"

/**
 * A reference by key to an entity that may be missing: it reads as `undefined` until its store holds the
 * entity, where the library's own would throw.
 */
export const openReference = <Model extends IAnyModelType>(model: Model) =>
  types.maybe(
    types.reference(model, {
      get: (key, parent) => resolveIdentifier(model, parent, key) as Instance<Model>,
      set: ({ key }) => key,
    }),
  )
