import { useContext } from "react"

import { buildContext } from "./buildContext"
import { RecordContext, type RecordContextValue } from "./RecordContext"

/** The current context, with the code, if any, as one more level. */
export const useRecordContext = (code?: string): RecordContextValue => {
  const context = useContext(RecordContext)
  if (!code) return context
  return context ? buildContext(context, code) : code
}
