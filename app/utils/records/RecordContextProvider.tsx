import type { PropsWithChildren } from "react"

import { buildContext } from "./buildContext"
import { RecordContext } from "./RecordContext"
import { useRecordContext } from "./useRecordContext"

type Props = PropsWithChildren<{ context?: string | string[]; value?: string | null }>

/** Adds a level to the context: one or several codes, or a ready text. */
export const RecordContextProvider = ({ context, value, children }: Props) => {
  const ownPart = context === undefined ? value : buildContext(...[context].flat())
  return (
    <RecordContext.Provider value={useRecordContext(ownPart ?? undefined)}>{children}</RecordContext.Provider>
  )
}
