import { useCallback, useState } from "react"
import { useFocusEffect } from "@react-navigation/native"
import { useRefresher } from "@/hooks/list/useRefresher"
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
  useFocusEffect(
    useCallback(() => {
      const loads = getBranch(accountService).map((node) => node.getChildrenAndDepartments())
      void Promise.all(loads).then(() => setIsLoading(false))
    }, [accountService]),
  )

  const departmentCount = branch.reduce((count, node) => count + node.departmentCount, 0)
  return { departments: useRefresher(getSuggestedDepartments(branch), [departmentCount]), isLoading }
}
