/*
 * Has the listed departments that the store lacks fetched, and returns the held ones together with
 * `status` and, after a failure, `retry`.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { fetchEach } from "./fetchEach"
import { useMissingData } from "./useMissingData"

export const useDepartments = (departmentKeys: readonly string[]) => {
  const { departmentByKey, departmentsByKeys, getDepartment } = useStores().departmentStore
  const loading = useMissingData(departmentKeys, departmentByKey, fetchEach(getDepartment))
  return { departments: departmentsByKeys(departmentKeys), ...loading }
}
