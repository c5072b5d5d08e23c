import type { ComponentType } from "react"
import { View } from "react-native"
import {
  NETWORK_STATUS_BAR_COMPENSATION,
  networkStatusBarStyles,
} from "@/components/overlays/networkStatusBarStyles"
import { useLostConnection } from "@/utils/useLostConnection"

const Pusher = () => <View style={networkStatusBarStyles.pusher} />

const compensation = { paddingBottom: NETWORK_STATUS_BAR_COMPENSATION }

/** While the connection is lost its banner pushes the screen down, and the end of a list of fixed size with it. */
export const useCompensatedFooter = (Footer: ComponentType | undefined, hasFixedSize: boolean) => {
  const isPushedDown = useLostConnection() && hasFixedSize
  if (!isPushedDown) return { ListFooterComponent: Footer }
  return Footer
    ? { ListFooterComponent: Footer, ListFooterComponentStyle: compensation }
    : { ListFooterComponent: Pusher }
}
