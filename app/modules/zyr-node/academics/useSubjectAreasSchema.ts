/*
 * Builds the validation for the ticked subject areas: a checkbox group over the store's keys, with
 * a further test that limits the number of ticks.
 */
import { useMemo } from "react"
import { checkboxGroupSchema } from "@/components/ComponentsIndex"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { MAX_SUBJECT_AREA_COUNT } from "@/modules/zyr-node/subject-area-list/maxSubjectAreaCount"
import { getTrueKeys } from "@/utils/getTrueKeys"

/** Wants one subject area at least, and four at most. */
export const useSubjectAreasSchema = () => {
  const { subjectAreaKeys } = useStores().subjectAreaStore
  // The schema stays the same object between renders until the keys change.
  return useMemo(
    () =>
      checkboxGroupSchema(subjectAreaKeys).test(
        "max",
        translate("generic.error.max", { maxCount: MAX_SUBJECT_AREA_COUNT }),
        (ticks) => getTrueKeys(ticks).length <= MAX_SUBJECT_AREA_COUNT,
      ),
    [subjectAreaKeys],
  )
}
