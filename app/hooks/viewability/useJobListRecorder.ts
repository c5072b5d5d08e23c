/*
 * Records jobs that have just come into view, and hands the keys of all jobs in view to the job
 * store's module, which records them again at a return. Other rows are passed over.
 */
import { useRoute } from "@react-navigation/native"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

import { isViewTokenWithJob } from "./isViewTokenWithJob"
import { useViewabilityHandler } from "./useViewabilityHandler"
import { useViewabilityModule } from "./useViewabilityModule"

/** Records the jobs of a list when they come into view, and at each return to them. */
export const useJobListRecorder = (contextPart?: string, moduleKey?: string, focusConditions?: unknown[]) => {
  const context = useRecordContext(contextPart)
  const route = useRoute()
  // Without a moduleKey the route's key names the module, so two lists on one screen would share
  // it.
  const getModule = useViewabilityModule(useStores().jobStore, {
    context,
    listKey: moduleKey ?? route.key,
    focusConditions,
  })

  const jobListRecorder = useViewabilityHandler(({ changed, viewableItems }) => {
    for (const { item, isViewable } of changed.filter(isViewTokenWithJob)) {
      if (isViewable) item.recordImpression({ element: "crd", context })
    }
    // Also runs when the last job has left, with an empty list.
    getModule()?.setViewableJobs(viewableItems.filter(isViewTokenWithJob).map(({ item }) => item.key))
  })

  return { jobListRecorder, jobViewabilityModule: getModule() }
}
