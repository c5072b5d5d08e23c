import { findFocusedRoute, LinkingContext, useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { useContext, useEffect, useState } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { launch } from "@/platform/links/launch"
import { Time } from "@/utils/Time"
import { openPath } from "../linking/openPath"

/**
 * Opens the link that came before the tabs were there. The navigation itself opens the one that it starts with and those
 * that come later: opened once more, they would bring back a page that the student has left by then.
 */
export const InitialLinkHandler = observer(() => {
  const { linkingService } = useStores()
  const { initialLinkPath } = linkingService
  const { options } = useContext(LinkingContext)
  const navigation = useNavigation()

  const [missedPath, setMissedPath] = useState(() => {
    const state = navigation.getState()
    const shownPath = state && findFocusedRoute(state)?.path
    return shownPath === `/${initialLinkPath?.replace(/^\/|\/$/g, "")}` ? undefined : initialLinkPath
  })

  useEffect(() => {
    if (!initialLinkPath || !options) return

    const timer = setTimeout(() => {
      if (initialLinkPath === missedPath) openPath(initialLinkPath, options)
      setMissedPath(undefined)
      linkingService.resetInitialLinkPath()
      launch.finish()
    }, 0.2 * Time.SECOND)
    return () => clearTimeout(timer)
  }, [initialLinkPath, linkingService, missedPath, options])

  return null
})
