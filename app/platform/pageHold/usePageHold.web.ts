import { useEffect } from "react"

const askFirst = (event: BeforeUnloadEvent) => event.preventDefault()

/** Has the browser ask, in its own words, before the page is closed or loaded anew. */
export const usePageHold = (isHeld: boolean) => {
  useEffect(() => {
    if (!isHeld) return
    window.addEventListener("beforeunload", askFirst)
    return () => window.removeEventListener("beforeunload", askFirst)
  }, [isHeld])
}
