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
  const hasToldOwner = useRef(false)
  const [shown, setShown] = useState<MenuConfiguration>()
  const [phase, setPhase] = useState<"closed" | "open" | "closing">("closed")

  if (held && phase === "closed") setPhase("open")
  if (held && phase !== "closing" && held !== shown) setShown(held)
  if (!held && phase === "open") setPhase("closing")

  useEffect(() => {
    if (phase === "closing") sheetRef.current?.dismiss()
    if (phase !== "open") return
    hasToldOwner.current = false
    sheetRef.current?.present()
  }, [phase])

  return {
    sheetRef,
    shown,
    close: () => setPhase("closing"),
    onAnimate: (_from: number, to: number) => {
      // Whoever cleared the menu knows that it closes.
      if (to !== CLOSED_POSITION || hasToldOwner.current || !latestHeld.current) return
      hasToldOwner.current = true
      setPhase("closing")
      shown?.onDismiss?.()
    },
    onDismiss: () => {
      if (shown) onClosed(shown)
      setShown(undefined)
      setPhase("closed")
    },
  }
}
