import { when } from "mobx"
import { getRoot, type IStateTreeNode, isAlive } from "mobx-state-tree"

import { followDepartments } from "@/services/api/department/followDepartments"
import { unfollowDepartments } from "@/services/api/department/unfollowDepartments"

import type { Environment } from "../helpers/Environment"
import { sendToggles } from "../helpers/sendToggles"
import type { RootStore } from "../root-store/RootStore"
import type { Department } from "./DepartmentModel"

/** Waits for a load that is under way, during which the store drops refreshes. */
const refreshCalendar = ({ activityStore }: RootStore) =>
  when(
    () => !isAlive(activityStore) || activityStore.getCalendarStatus !== "pending",
    () => {
      if (isAlive(activityStore)) void activityStore.refreshCalendarFeed()
    },
  )

/** Follows or unfollows departments that already show it, and leaves them as the server then has them. */
export const sendFollowing = async (
  self: IStateTreeNode & { readonly env: Environment },
  departments: readonly Pick<Department, "key" | "followToggle">[],
  isFollowing: boolean,
) => {
  const keys = departments.map(({ key }) => key)
  const toggles = departments.map(({ followToggle }) => followToggle)
  const isTaken = await sendToggles(
    self,
    toggles,
    isFollowing,
    isFollowing ? followDepartments(keys) : unfollowDepartments(keys),
  )
  // The calendar holds what the followed departments arrange.
  if (isTaken && isFollowing && isAlive(self)) {
    refreshCalendar(getRoot<RootStore>(self))
  }
  return isTaken
}
