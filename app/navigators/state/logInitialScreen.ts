/*
 * Logs the route that is current at the time of the call, or nothing if there is none yet.
 */
import { navigationRef } from "@/utils/navigation/navigationRef"
import { screenLogger } from "./screenLogger"

export const logInitialScreen = () => {
  const route = navigationRef.getCurrentRoute()
  if (route) screenLogger(route, "initialRoute")
}
