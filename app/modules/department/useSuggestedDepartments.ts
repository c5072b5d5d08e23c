import { useCallback, useState } from "react"
import { useFocusEffect } from "@react-navigation/native"
import { useRefresher } from "@/hooks/list/useRefresher"
import type { OperationStatus } from "@/models/helpers/status"
import { type RootStore, useStores } from "@/models/root-store/RootStoreIndex"
import { getSuggestedDepartments } from "./getSuggestedDepartments"

const getBranch = ({ account }: RootStore["accountService"]) =>
  account?.studentAppWorkspace?.zyrNodeBranch ?? []

/** Departments of the student's own branch of the tree to follow. For observers. */
export const useSuggestedDepartments = () => {
  const { accountService } = useStores()
  const branch = getBranch(accountService)
  const [isLoading, setIsLoading] = useState(true)
  // What has been loaded stays. What failed is tried again at the next visit.
  const load = useCallback(() => {
    const loads = getBranch(accountService).map((node) => node.getChildrenAndDepartments())
    void Promise.all(loads).then(() => setIsLoading(false))
  }, [accountService])
  useFocusEffect(load)

  const departmentCount = branch.reduce((count, node) => count + node.departmentCount, 0)
  const departments = useRefresher(getSuggestedDepartments(branch), [departmentCount])
  const statuses = branch.map((node) => node.getChildrenAndDepartmentsStatus)
  const status: OperationStatus =
    (["pending", "error"] as const).find((each) => statuses.includes(each)) ?? "done"
  return { departments, isLoading, status, load }
}
