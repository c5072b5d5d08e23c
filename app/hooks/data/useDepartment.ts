/*
 * Loads a department through `useData`, and its latest post through a second one as soon as the
 * department is there.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { useData } from "./useData"

export const useDepartment = (departmentKey: string) => {
  const { getDepartment, departmentByKey, getDepartmentStatus } = useStores().departmentStore
  const { data, getData, loading, status } = useData({
    fetcher: getDepartment,
    dataKeys: departmentKey,
    getter: departmentByKey,
    status: getDepartmentStatus,
  })
  // The fetcher is undefined until then, which holds back the first fetch. Without a getter this
  // load shows no loading state.
  useData({ fetcher: data && (() => data.getLatestPost()), dataKeys: departmentKey })
  return { department: data, getDepartment: getData, loading, getDepartmentStatus: status }
}
