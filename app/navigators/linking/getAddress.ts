import { getPathFromState, getStateFromPath } from "@react-navigation/native"

/** The page's address for a screen. Where no link leads to the screen, its parameters stay out of the address. */
export const getAddress: typeof getPathFromState = (state, config) => {
  const path = getPathFromState(state, config)
  return getStateFromPath(path, config) ? path : path.replace(/\?.*$/, "")
}
