/*
 * Builds the options that tie the navigation container to links: how to get the first one, hear of
 * later ones, and turn paths into states and back. The object is memoised and changes with the
 * store, sign-in or the career setting. Parsing a path can also set a flag in the UI store.
 */
import { getStateFromPath } from "@react-navigation/native"
import { useMemo } from "react"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { getAuthenticatedLinkingConfig, unauthenticatedLinkingConfig } from "@/utils/navigation/linkingConfig"
import { getAddress } from "./getAddress"
import { getInitialUrl } from "./getInitialUrl"
import { linkPrefixes } from "./linkPrefixes"
import { subscribeToLinks } from "./subscribeToLinks"

/** The navigation container's linking options. They follow sign-in. */
export const useLinking = () => {
  const rootStore = useStores()
  const { showMainStack, accountService } = rootStore
  const hasCareerEnabled = showMainStack && Boolean(accountService.account?.hasCareerEnabled)

  return useMemo(
    () => ({
      prefixes: linkPrefixes(),
      config: showMainStack ? getAuthenticatedLinkingConfig(hasCareerEnabled) : unauthenticatedLinkingConfig,
      getInitialURL: () => getInitialUrl(rootStore),
      subscribe: (open: (url: string) => void) => subscribeToLinks(rootStore, open),
      getPathFromState: getAddress,
      // "//offer/o" becomes "/offer/o", and a path without a leading slash is left alone. In
      // "/receiveTicket/x" the first segment is at index 1, after the empty string before the
      // slash.
      getStateFromPath: (link: string, config: Parameters<typeof getStateFromPath>[1]) => {
        // Routes keep their path as their address, where browsers take what follows two slashes for a host.
        const path = link.replace(/^[/\\]+/, "/")
        if (path.split("/")[1] === "receiveTicket") {
          rootStore.uiStore.setProp("showUpdateToReceiveTicketDialog", true)
        }
        return getStateFromPath(path, config)
      },
    }),
    [rootStore, showMainStack, hasCareerEnabled],
  )
}
