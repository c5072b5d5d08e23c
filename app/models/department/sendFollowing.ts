import { followDepartments } from "@/services/api/department/followDepartments"
import { unfollowDepartments } from "@/services/api/department/unfollowDepartments"

import type { Flow } from "../helpers/asyncAction"
import type { Environment } from "../helpers/Environment"
import { sendRequest } from "../helpers/sendRequest"
import type { Department } from "./DepartmentModel"

/** Follows or unfollows departments that already show it, and leaves them as the server then has them. */
export function* sendFollowing(
  self: { readonly env: Environment },
  departments: readonly Pick<Department, "key" | "beginFollowing">[],
  isFollowing: boolean,
): Flow<boolean> {
  const keys = departments.map(({ key }) => key)
  const endings = departments.map((department) => department.beginFollowing(isFollowing))
  const request = isFollowing ? followDepartments(keys) : unfollowDepartments(keys)
  const isAccepted = yield* sendRequest(self, request)
  endings.forEach((end) => end(isAccepted))
  return isAccepted
}
