import { useEffect } from "react"
import { countOverlay } from "./openOverlays"
import type { WindowOverlayProps } from "./WindowOverlay"

/** Everything is drawn in one window, in order. `BeneathOverlays` keeps screen readers out of what is covered. */
export const WindowOverlay = ({ children, isPassive = false }: WindowOverlayProps) => {
  useEffect(() => (isPassive ? undefined : countOverlay()), [isPassive])
  return <>{children}</>
}
