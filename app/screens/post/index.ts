/*
 * Wraps the screens about posts in lazyScreen, each with a loader that imports its module when
 * called. The modules export by name, so a loader has to pick its screen out of the module, and
 * renaming a component means changing its loader too. Importing a screen statically here would
 * work against loading it on demand.
 */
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
export const CreateCommentScreen = lazyScreen(
  async () => (await import("./editor/CreateCommentScreen")).CreateCommentScreen,
)
export const CreatePostScreen = lazyScreen(
  async () => (await import("./editor/CreatePostScreen")).CreatePostScreen,
)
export const EditCommentScreen = lazyScreen(
  async () => (await import("./editor/EditCommentScreen")).EditCommentScreen,
)
export const EditPostScreen = lazyScreen(async () => (await import("./editor/EditPostScreen")).EditPostScreen)
export const ImageGalleryFullscreenScreen = lazyScreen(
  async () => (await import("./gallery/ImageGalleryFullscreenScreen")).ImageGalleryFullscreenScreen,
)
export const ImageGalleryScreen = lazyScreen(
  async () => (await import("./gallery/ImageGalleryScreen")).ImageGalleryScreen,
)
