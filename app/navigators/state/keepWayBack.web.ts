import { navigationRef } from "@/utils/navigation/navigationRef"

const canGoBack = () => navigationRef.isReady() && navigationRef.canGoBack()

/** The container tells places in the history by their ids, and takes the two for one. */
const putExitBeneath = () => {
  const { id } = window.history.state
  window.history.replaceState({ id, isExit: true }, "")
  window.history.pushState({ id }, "")
}

/** While the browser itself moves, what lies ahead has to stay: the page may return there. */
const keepExitBeneath = ({ navigationType }: NavigationCurrentEntryChangeEvent) => {
  const { id, isExit } = window.history.state ?? {}
  if (navigationType === "replace" && id && !isExit && !window.navigation.canGoBack && canGoBack())
    putExitBeneath()
}

const answerExit = (event: PopStateEvent) => {
  const { id, isExit } = window.history.state ?? {}
  if (!isExit) return

  event.stopImmediatePropagation()
  if (canGoBack()) {
    putExitBeneath()
    navigationRef.goBack()
  } else {
    window.history.replaceState({ id }, "")
    window.history.back()
  }
}

/**
 * The browser's history can end before the app's own way back: a link that opens both a tab and a page adds one place to
 * it, and one that returns to the first tab takes places away. The press that would then leave the app goes back within
 * it. Call this before the navigation container mounts.
 */
export const keepWayBack = () => {
  // Browsers without the navigation events don't tell where their history ends.
  window.navigation?.addEventListener("currententrychange", keepExitBeneath)
  window.addEventListener("popstate", answerExit)
}
