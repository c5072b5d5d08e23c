import type { IStateTreeNode } from "mobx-state-tree"

import { followDepartments } from "@/services/api/department/followDepartments"
import { unfollowDepartments } from "@/services/api/department/unfollowDepartments"

import type { Environment } from "../helpers/Environment"
import { sendToggles } from "../helpers/sendToggles"
import type { Department } from "./DepartmentModel"

/** Follows or unfollows departments that already show it, and leaves them as the server then has them. */
export const sendFollowing = (
  self: IStateTreeNode & { readonly env: Environment },
  departments: readonly Pick<Department, "key" | "followToggle">[],
  isFollowing: boolean,
) => {
  const keys = departments.map(({ key }) => key)
  const toggles = departments.map(({ followToggle }) => followToggle)
  return sendToggles(
    self,
    toggles,
    isFollowing,
    isFollowing ? followDepartments(keys) : unfollowDepartments(keys),
  )
}
