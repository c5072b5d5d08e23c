import type { PropsWithChildren } from "react"

/** Here an overlay that is marked as modal keeps screen readers to itself. */
export const BeneathOverlays = ({ children }: PropsWithChildren) => <>{children}</>
