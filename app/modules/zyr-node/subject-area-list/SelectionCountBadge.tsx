/*
 * Shows the number of ticked subject areas against the limit: "4 / 4" still informs, "5 / 4"
 * warns.
 */
import { useWatch } from "react-hook-form"
import { Status } from "@/components/ComponentsIndex"
import { getTrueKeys } from "@/utils/getTrueKeys"
import { MAX_SUBJECT_AREA_COUNT } from "./maxSubjectAreaCount"

export const SelectionCountBadge = () => {
  // Undefined while the form has no such field, which counts as 0.
  const subjectAreas: Record<string, boolean> | undefined = useWatch({ name: "subjectAreas" })
  const count = getTrueKeys(subjectAreas ?? {}).length
  return (
    <Status
      removeDot
      text={`${count} / ${MAX_SUBJECT_AREA_COUNT}`}
      variant={count > MAX_SUBJECT_AREA_COUNT ? "warning" : "information"}
    />
  )
}
