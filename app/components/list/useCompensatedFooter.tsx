import { type ComponentType, isValidElement, type ReactElement } from "react"
import { View } from "react-native"
import {
  NETWORK_STATUS_BAR_COMPENSATION,
  networkStatusBarStyles,
} from "@/components/overlays/networkStatusBarStyles"
import { useLostConnection } from "@/utils/useLostConnection"

const Pusher = () => <View style={networkStatusBarStyles.pusher} />

const compensation = { paddingBottom: NETWORK_STATUS_BAR_COMPENSATION }

/** While the connection is lost its banner pushes the screen down, and the end of a list of fixed size with it. */
export const useCompensatedFooter = (
  Footer: ComponentType | ReactElement | undefined,
  hasFixedSize: boolean,
) => {
  const isPushedDown = useLostConnection() && hasFixedSize
  // The recycling list doesn't take observers for components, but it takes what they draw.
  const footer = !Footer || isValidElement(Footer) ? Footer : <Footer />
  if (!isPushedDown) return { ListFooterComponent: footer }
  return footer
    ? { ListFooterComponent: footer, ListFooterComponentStyle: compensation }
    : { ListFooterComponent: Pusher }
}
