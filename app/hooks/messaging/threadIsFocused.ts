import type { NavigationContainerRefWithCurrent } from "@react-navigation/native"
import type { AnyParamList } from "@/utils/navigation/routes"

type CurrentRoute = ReturnType<NavigationContainerRefWithCurrent<AnyParamList>["getCurrentRoute"]>

const threadRoutes = ["activityPost", "createComment"]

/** Whether the student is looking at the thread of a post, or writing in it. */
export const threadIsFocused = (route: CurrentRoute, postKey: string | undefined) => {
  if (!route?.params || !threadRoutes.includes(route.name)) return false
  return (route.params as { postKey?: string }).postKey === postKey
}
