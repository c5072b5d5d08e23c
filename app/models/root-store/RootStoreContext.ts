/*
 * Passes the root store down the React tree; outside a provider, useStores returns an empty
 * object.
 */
import { createContext, useContext } from "react"
import type { RootStore } from "./RootStore"

const RootStoreContext = createContext({} as RootStore)

export const RootStoreProvider = RootStoreContext.Provider

export const useStores = () => useContext(RootStoreContext)
