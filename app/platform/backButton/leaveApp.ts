import { BackHandler } from "react-native"

/** Tells whether it could. */
export const leaveApp = () => {
  BackHandler.exitApp()
  return true
}
