import { createContext } from "react"

/** Where in the app something happens: the short codes of all levels, joined by "_". */
export type RecordContextValue = string | null

export const RecordContext = createContext<RecordContextValue>(null)
