import type { Instance } from "mobx-state-tree"
import type { RootStoreModel } from "./RootStoreModel"

// An interface, since its members are resolved late: the stores refer to the root that is made of them.
export interface RootStore extends Instance<typeof RootStoreModel> {}
