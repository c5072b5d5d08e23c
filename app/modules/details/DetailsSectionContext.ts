import { createContext, useContext } from "react"
import type { EntityImpressionData } from "@/utils/logger/LoggerIndex"

export type DetailsRecordData = Pick<EntityImpressionData, "entities" | "metadata">

const DetailsSectionContext = createContext<DetailsRecordData>({})

export const DetailSectionProvider = DetailsSectionContext.Provider

/** What the section's event records tell of its entity. */
export const useDetailsSectionContext = () => useContext(DetailsSectionContext)
