/*
 * Requests the followed departments on mount and returns them with their status.
 */
import { useEffect } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"

export const useFollowedDepartments = () => {
  const { followedDepartments, getFollowedDepartments, getFollowedDepartmentsStatus } =
    useStores().departmentStore
  // The void matters: React would take a returned promise for a cleanup function.
  useEffect(() => void getFollowedDepartments(), [getFollowedDepartments])
  return {
    departments: followedDepartments,
    refresher: getFollowedDepartments,
    status: getFollowedDepartmentsStatus,
  }
}
