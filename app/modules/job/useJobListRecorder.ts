/*
 * Turns the viewability events of a job list into impression records. The store holds a module
 * under a key that knows which jobs are in view: the list's callback keeps it up to date, and the
 * focus event asks it to record those jobs again.
 */
import { useEffect } from "react"
import type { ViewToken } from "react-native"
import { useRoute } from "@react-navigation/native"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useEvent } from "@/utils/useEvent"
import { isViewTokenWithJob } from "./isViewTokenWithJob"

type Tokens = Pick<ViewToken, "item" | "isViewable">[]

/**
 * Records each job that comes into view in a list, and those in view again at each return to the screen while the
 * conditions hold.
 */
export const useJobListRecorder = (context?: string, moduleKey?: string, conditions: unknown[] = []) => {
  const { setViewabilityModule, viewabilityModuleByKey } = useStores().jobStore
  const { key: routeKey } = useRoute()
  // Without a `moduleKey`, two lists on the same route would share one module.
  const key = moduleKey ?? routeKey
  const recordContext = useRecordContext(context)

  // This runs after the render, so there may be no module yet when one is looked up, which is why
  // the calls on it are optional.
  useEffect(() => setViewabilityModule(key, recordContext ?? ""), [setViewabilityModule, key, recordContext])
  useFocusEvent(() => viewabilityModuleByKey(key)?.recordImpressions(), conditions)

  const jobListRecorder = useEvent(
    ({ changed, viewableItems }: { changed: Tokens; viewableItems: Tokens }) => {
      // `changed` also has the jobs that have just left the view. They pass the filter but get no
      // record.
      for (const { item, isViewable } of changed.filter(isViewTokenWithJob)) {
        if (isViewable) item.recordImpression({ element: "crd", target: "job", context: recordContext })
      }
      // These are all the jobs in view now, not just the changed ones, so those that have left
      // drop out of the list.
      const keys = viewableItems.filter(isViewTokenWithJob).map(({ item }) => item.key)
      viewabilityModuleByKey(key)?.setViewableJobs(keys)
    },
  )

  return { jobListRecorder, jobViewabilityModule: viewabilityModuleByKey(key) }
}
