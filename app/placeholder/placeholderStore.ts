import { types } from "mobx-state-tree"

/** Stands in for a store that is still to be built: empty, but registered under its name. */
export const placeholderStore = (name: string) => types.model(name)
