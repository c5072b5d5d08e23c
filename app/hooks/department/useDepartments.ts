import { useMemo } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"

/** Those of the departments that are held already. */
export const useDepartments = (departmentKeys: readonly string[]) => {
  const { departmentStore } = useStores()
  const departments = useMemo(
    () => departmentStore.departmentsByKeys(departmentKeys),
    [departmentStore, departmentKeys],
  )
  return { departments }
}
