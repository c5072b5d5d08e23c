import { useEffect } from "react"

import { splashScreen } from "@/platform/splashScreen/splashScreen"
import { NetworkTroubleScreen } from "@/screens/gate/NetworkTroubleScreen"
import { SlowStartScreen } from "@/screens/gate/SlowStartScreen"
import { useLostConnection } from "@/utils/useLostConnection"

type NetworkInfoProps = { isGoingOn: boolean; onGoOn?: () => void }

/** Says that the connection is lost. Without one, only those can go on who have something to show. */
export const NetworkInfo = ({ isGoingOn, onGoOn }: NetworkInfoProps) => {
  const hasLostConnection = useLostConnection()

  useEffect(() => {
    if (hasLostConnection) splashScreen.hide()
  }, [hasLostConnection])

  if (!hasLostConnection) return null
  return onGoOn ? <SlowStartScreen {...{ isGoingOn, onGoOn }} /> : <NetworkTroubleScreen />
}
