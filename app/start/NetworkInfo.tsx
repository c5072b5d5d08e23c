/*
 * Shows the network trouble screen for as long as the connection is lost, and nothing otherwise.
 */
import { useEffect } from "react"

import { splashScreen } from "@/platform/splashScreen/splashScreen"
import { NetworkTroubleScreen } from "@/screens/gate/NetworkTroubleScreen"
import { useLostConnection } from "@/utils/useLostConnection"

export const NetworkInfo = () => {
  const hasLostConnection = useLostConnection()

  // The splash screen would otherwise stay in front of the message.
  useEffect(() => {
    if (hasLostConnection) splashScreen.hide()
  }, [hasLostConnection])

  return hasLostConnection ? <NetworkTroubleScreen /> : null
}
