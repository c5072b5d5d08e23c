import { LinkingContext } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { useContext, useEffect } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { launch } from "@/platform/links/launch"
import { Time } from "@/utils/Time"
import { openPath } from "../linking/openPath"

/** Opens the link that came before the tabs were there. */
export const InitialLinkHandler = observer(() => {
  const { linkingService } = useStores()
  const { initialLinkPath } = linkingService
  const { options } = useContext(LinkingContext)

  useEffect(() => {
    if (!initialLinkPath || !options) return

    const timer = setTimeout(() => {
      openPath(initialLinkPath, options)
      linkingService.resetInitialLinkPath()
      launch.finish()
    }, 0.2 * Time.SECOND)
    return () => clearTimeout(timer)
  }, [initialLinkPath, linkingService, options])

  return null
})
