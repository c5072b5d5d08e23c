export type { RootStore } from "./RootStore"
export { RootStoreProvider, useStores } from "./RootStoreContext"
export { useRootStore } from "./useRootStore"
