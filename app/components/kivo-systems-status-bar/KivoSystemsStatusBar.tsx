import type { PropsWithChildren } from "react"
import { observer } from "mobx-react-lite"
import { PushingStatusBar } from "@/components/status-bar/PushingStatusBar"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { networkStatusBarStyles, NUMBER_OF_LINES } from "./networkStatusBarStyles"

/** Shows a banner over the app while the servers ask for fewer requests. */
export const KivoSystemsStatusBar = observer(({ children }: PropsWithChildren) => (
  <PushingStatusBar
    isShown={useStores().circuitBreakerActive}
    tx="error.kivo-systems.heavy-traffic"
    numberOfLines={NUMBER_OF_LINES}
    styles={networkStatusBarStyles}
  >
    {children}
  </PushingStatusBar>
))
