import { lazyScreen } from "../lazyScreen"

export const ActivityPostsScreen = lazyScreen(
  async () => (await import("./ActivityPostsScreen")).ActivityPostsScreen,
)
export const DepartmentPostsScreen = lazyScreen(
  async () => (await import("./DepartmentPostsScreen")).DepartmentPostsScreen,
)
export const PostDetailScreen = lazyScreen(
  async () => (await import("./detail/PostDetailScreen")).PostDetailScreen,
)
