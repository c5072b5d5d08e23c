import { useEffect, useState } from "react"
import { useEvent } from "@/utils/useEvent"
import { browserPlaces } from "../backButton/browserPlaces"
import { followBackPresses } from "../backButton/onBackPress.web"
import type { ContainerLinks } from "./contract"

/** Keeps the page's origin, whatever a link's path looks like. */
const showAddress = (link: string) => {
  const address = new URL(window.location.href)
  const { pathname, search } = new URL(link)
  address.pathname = pathname
  address.search = search
  window.history.replaceState(null, "", address)
}

/** In a browser the container starts from the page's address alone, so the launch link is put there first. */
export const useContainerLinks: ContainerLinks = ({ getInitialURL, subscribe }, open, canOpen) => {
  const [isReady, setIsReady] = useState(false)

  useEffect(followBackPresses, [])
  const readLaunchLink = useEvent(getInitialURL)
  useEffect(() => {
    const start = async () => {
      const link = await readLaunchLink()
      if (link) showAddress(link)
      setIsReady(true)
    }
    void start()
  }, [readLaunchLink])
  useEffect(() => subscribe(open), [subscribe, open])

  const passOver = useEvent((event: PopStateEvent) => {
    const { pathname, search } = window.location
    if (!browserPlaces.isForgotten || canOpen(pathname + search)) return
    event.stopImmediatePropagation()
    window.history.go(-1)
  })
  // After a reload only its address tells what a place has shown, and not each page has one that does.
  useEffect(() => {
    window.addEventListener("popstate", passOver)
    return () => window.removeEventListener("popstate", passOver)
  }, [passOver])

  return isReady
}
