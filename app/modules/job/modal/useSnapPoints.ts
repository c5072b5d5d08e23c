/*
 * Chooses the heights at which the job sheet can rest: low and full for a job with details, one
 * small height otherwise.
 */
import { useMemo } from "react"
import { HANDLE_INDICATOR_SPACE, spacing } from "@/theme/ThemeIndex"
import { SHEET_SHADOW_RADIUS } from "../../map-sheet/mapSheetLayout"
import { useSheetHeights } from "../../map-sheet/useSheetHeights"
import { JOB_MODAL_PEEK_MODE_LEFTOVER_HEIGHT } from "../map/jobMapLayout"

const SPINNER_ROOM = 96
/**
 * The padding counts twice, for above and below the spinner. The shadow radius is added because
 * the sheet reaches that far below the bottom edge.
 */
const SMALL = SPINNER_ROOM + 2 * spacing.containerPaddingLg + HANDLE_INDICATOR_SPACE + SHEET_SHADOW_RADIUS

/** Until the job's details are there, the sheet has a single, small position. */
export const useSnapPoints = (isFull: boolean) => {
  const { peek, full } = useSheetHeights(JOB_MODAL_PEEK_MODE_LEFTOVER_HEIGHT)
  // The low position has to come first, as the sheet addresses its positions by index.
  return useMemo(() => (isFull ? [peek, full] : [SMALL]), [isFull, peek, full])
}
