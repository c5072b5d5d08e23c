/*
 * Feeds the live window size to the layout, so rotation recomputes it.
 */
import { useWindowDimensions } from "react-native"
import { getCompanyAdCardDimensions } from "./companyAdCardLayout"

export const useCompanyAdCardDimensions = (share?: number) =>
  getCompanyAdCardDimensions(useWindowDimensions(), share)
