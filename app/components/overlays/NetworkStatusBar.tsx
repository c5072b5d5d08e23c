import type { PropsWithChildren } from "react"
import { PushingStatusBar } from "@/components/status-bar/PushingStatusBar"
import { useLostConnection } from "@/utils/useLostConnection"
import { networkStatusBarStyles } from "./networkStatusBarStyles"

/** Shows a banner over the app while the connection is lost. */
export const NetworkStatusBar = ({ children }: PropsWithChildren) => (
  <PushingStatusBar
    isShown={useLostConnection()}
    tx="error.connection.generic"
    styles={networkStatusBarStyles}
  >
    {children}
  </PushingStatusBar>
)
