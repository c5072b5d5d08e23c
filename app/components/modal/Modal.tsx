import { type PropsWithChildren, useContext, useId, useLayoutEffect } from "react"
import { PortalsContext } from "./PortalsContext"
import { useContextBridge } from "./useContextBridge"

export type ModalProps = PropsWithChildren<{ hostName?: string }>

/** Draws its children into the overlay host of the given name, for as long as it is drawn itself. */
export const Modal = ({ hostName = "root", children }: ModalProps) => {
  const portals = useContext(PortalsContext)
  const id = useId()
  const bridge = useContextBridge()

  useLayoutEffect(() => {
    portals?.show(hostName, id, bridge(children))
  })
  useLayoutEffect(() => () => portals?.remove(hostName, id), [portals, hostName, id])

  return null
}
