/*
 * Asks the store for a department's activities in an effect and reads them back by the same key.
 * `refresher` stays the same function while the key and the store's action do, so the effect runs
 * again for another department but not on each render.
 */
import { useCallback, useEffect } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

/** What a department has coming up, loaded when the screen opens. */
export const useDepartmentActivities = (departmentKey: string) => {
  const { activitiesByDepartment, getActivitiesByDepartment, getActivitiesByDepartmentStatus } =
    useStores().activityStore
  const refresher = useCallback(
    () => getActivitiesByDepartment(departmentKey),
    [getActivitiesByDepartment, departmentKey],
  )
  useEffect(() => void refresher(), [refresher])

  const activities = activitiesByDepartment(departmentKey)
  return { activities, refresher, status: getActivitiesByDepartmentStatus }
}
