import { createContext, createRef, type RefObject, useContext } from "react"
import type { MapSheetMethods } from "../../map-sheet/MapSheet"

const CompanyProfileModalContext = createContext<{ sheetRef: RefObject<MapSheetMethods | null> }>({
  sheetRef: createRef(),
})

export const CompanyProfileModalContextProvider = CompanyProfileModalContext.Provider

/** The company sheet, while it is open, for those who must close it. */
export const useCompanyProfileModalContext = () => useContext(CompanyProfileModalContext)
