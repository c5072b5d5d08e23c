import { useLayoutEffect } from "react"
import { openChanges } from "@/models/helpers/openChanges"

/** Has a restart of the app wait for what it would take from the screen, such as a text that is being written. */
export const useOpenChange = (isOpen = true) =>
  useLayoutEffect(() => {
    if (!isOpen) return

    let close = () => {}
    openChanges.add(new Promise<void>((resolve) => (close = resolve)))
    return () => close()
  }, [isOpen])
