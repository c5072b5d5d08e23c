import type { ReactNode } from "react"

export type WindowOverlayProps = {
  children?: ReactNode
  /** Whether what lies beneath can still be used: a banner leaves the screen alone, a dialog doesn't. */
  isPassive?: boolean
}

/** Covers the whole window. Here everything is drawn in one window, in order: nothing more is needed. */
export const WindowOverlay = ({ children }: WindowOverlayProps) => <>{children}</>
