import { type PropsWithChildren, useContext, useId, useLayoutEffect } from "react"
import { NavigationContext } from "@react-navigation/native"
import { DismissOnBack } from "./DismissOnBack"
import { PortalsContext } from "./PortalsContext"
import { useContextBridge } from "./useContextBridge"

export type ModalProps = PropsWithChildren<{
  hostName?: string
  /** Makes the phone's back button the overlay's. */
  onDismiss?: () => void
}>

/** Draws its children into the overlay host of the given name, for as long as it is drawn itself. */
export const Modal = ({ hostName = "root", onDismiss, children }: ModalProps) => {
  const portals = useContext(PortalsContext)
  const id = useId()
  const bridge = useContextBridge()

  useLayoutEffect(() => {
    portals?.show(hostName, id, bridge(children))
  })
  useLayoutEffect(() => () => portals?.remove(hostName, id), [portals, hostName, id])

  if (!onDismiss) return null
  return (
    // Over every screen, it doesn't matter which of them is focused.
    <NavigationContext.Provider value={undefined}>
      <DismissOnBack onDismiss={onDismiss} />
    </NavigationContext.Provider>
  )
}
