/*
 * Makes the six department screens available without loading them. Each import sits inside a
 * function, so a screen's module is loaded when its loader runs and not along with this index. A
 * static import of a screen here would undo that.
 */
import { lazyScreen } from "../lazyScreen"

export const DepartmentActivities = lazyScreen(
  async () => (await import("./DepartmentActivities")).DepartmentActivities,
)
export const DepartmentDetailScreen = lazyScreen(
  async () => (await import("./detail/DepartmentDetailScreen")).DepartmentDetailScreen,
)
export const DepartmentFollowersScreen = lazyScreen(
  async () => (await import("./DepartmentFollowersScreen")).DepartmentFollowersScreen,
)
export const DepartmentsScreen = lazyScreen(
  async () => (await import("./DepartmentsScreen")).DepartmentsScreen,
)
export const DepartmentUserInfoScreen = lazyScreen(
  async () => (await import("./DepartmentUserInfoScreen")).DepartmentUserInfoScreen,
)
export const FollowingDepartmentsScreen = lazyScreen(
  async () => (await import("./following/FollowingDepartmentsScreen")).FollowingDepartmentsScreen,
)
