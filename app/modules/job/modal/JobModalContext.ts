import { createContext, createRef, type RefObject, useContext } from "react"
import type { MapSheetMethods } from "../../map-sheet/MapSheet"

const JobModalContext = createContext<{ sheetRef: RefObject<MapSheetMethods | null> }>({
  sheetRef: createRef(),
})

export const JobModalContextProvider = JobModalContext.Provider

/** The job sheet, while it is open, for those who must close it. */
export const useJobModalContext = () => useContext(JobModalContext)
