/*
 * Gives the sheet's two stops, peek before full, as an array that is kept while neither height
 * changes.
 */
import { useMemo } from "react"
import { useSheetHeights } from "../../map-sheet/useSheetHeights"
import { COMPANY_MODAL_PEEK_MODE_LEFTOVER_HEIGHT } from "../map/companyMapLayout"

export const useSnapPoints = () => {
  const { peek, full } = useSheetHeights(COMPANY_MODAL_PEEK_MODE_LEFTOVER_HEIGHT)
  return useMemo(() => [peek, full], [peek, full])
}
