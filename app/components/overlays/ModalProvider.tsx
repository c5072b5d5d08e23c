import { type PropsWithChildren, useState } from "react"
import { createPortals } from "@/components/modal/createPortals"
import { PortalsContext } from "@/components/modal/PortalsContext"

/** Lets overlays render into the hosts below it. It has no host of its own: the app places each by name. */
export const ModalProvider = ({ children }: PropsWithChildren) => {
  const [portals] = useState(createPortals)
  return <PortalsContext.Provider value={portals}>{children}</PortalsContext.Provider>
}
