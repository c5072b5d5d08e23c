import { createContext, useContext } from "react"
import type { OperationStatus } from "@/models/helpers/status"

const ListContext = createContext<{ status?: OperationStatus }>({})

export const ListProvider = ListContext.Provider

/** The status of the operation that fills the surrounding list. */
export const useListContext = () => useContext(ListContext)
