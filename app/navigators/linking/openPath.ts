import {
  getActionFromState,
  getStateFromPath,
  type LinkingOptions,
  type ParamListBase,
} from "@react-navigation/native"
import { navigationRef } from "@/utils/navigation/navigationRef"

export type Linking = LinkingOptions<ParamListBase>

/** Opens what a link path stands for. A path that stands for nothing is ignored: links come from outside. */
export const openPath = (path: string, linking: Linking) => {
  const parse = linking.getStateFromPath ?? getStateFromPath
  const state = parse(path.startsWith("/") ? path : `/${path}`, linking.config)
  const action = state && getActionFromState(state, linking.config)
  if (action && navigationRef.isReady()) navigationRef.dispatch(action)
}
