import { useEffect } from "react"
import { askFirst } from "./pageHolds"

/** Has the browser ask before the page is closed or loaded anew. */
export const usePageHold = (isHeld: boolean) => {
  useEffect(() => {
    if (!isHeld) return
    window.addEventListener("beforeunload", askFirst)
    return () => window.removeEventListener("beforeunload", askFirst)
  }, [isHeld])
}
