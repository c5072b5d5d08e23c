import type { PropsWithChildren } from "react"

export type BeneathOverlaysProps = PropsWithChildren<{
  /** For what lies over a part of the screens. Without it, everything that covers the window counts. */
  isCovered?: boolean
}>

/** Here an overlay that is marked as modal keeps screen readers to itself. */
export const BeneathOverlays = ({ children }: BeneathOverlaysProps) => <>{children}</>
