import { useEffect, useRef, useState } from "react"
import type { MenuConfiguration } from "@/components/menu/MenuConfiguration"
import type { SheetModalMethods } from "@/components/sheet/SheetModal"
import { useSyncedRef } from "@/utils/useSyncedRef"

const CLOSED_POSITION = -1

/** Presents the sheet while a menu is held. A menu keeps the sheet until it has slid away; the next one waits. */
export const useMenuSheet = (
  held: MenuConfiguration | undefined,
  onClosed: (closed: MenuConfiguration) => void,
) => {
  const sheetRef = useRef<SheetModalMethods>(null)
  const latestHeld = useSyncedRef(held)
  const hasAppeared = useRef(false)
  const hasToldOwner = useRef(false)
  const [shown, setShown] = useState<MenuConfiguration>()
  const [phase, setPhase] = useState<"closed" | "open" | "closing">("closed")

  if (held && phase === "closed") setPhase("open")
  if (held && phase !== "closing" && held !== shown) setShown(held)
  if (!held && phase === "open") setPhase("closing")

  const latestPhase = useSyncedRef(phase)

  useEffect(() => {
    if (phase === "open") {
      hasAppeared.current = false
      hasToldOwner.current = false
      sheetRef.current?.present()
    }
    // A sheet that is dismissed before it appears would never answer again.
    if (phase === "closing" && hasAppeared.current) sheetRef.current?.dismiss()
  }, [phase])

  const tellOwner = () => {
    // Whoever cleared the menu knows that it closes.
    if (hasToldOwner.current || !latestHeld.current) return
    hasToldOwner.current = true
    shown?.onDismiss?.()
  }

  return {
    sheetRef,
    shown,
    close: () => {
      const isOpen = latestPhase.current === "open"
      setPhase("closing")
      return isOpen
    },
    onAnimate: (_from: number, to: number) => {
      if (to !== CLOSED_POSITION) return
      setPhase("closing")
      tellOwner()
    },
    onChange: (position: number) => {
      if (position === CLOSED_POSITION) return
      hasAppeared.current = true
      if (latestPhase.current === "closing") sheetRef.current?.dismiss()
    },
    onDismiss: () => {
      tellOwner() // a sheet that goes without an animation has not told yet
      if (shown) onClosed(shown)
      setShown(undefined)
      setPhase("closed")
    },
  }
}
