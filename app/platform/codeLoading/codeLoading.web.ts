import { holdForReload, isPageHeld } from "../pageHold/pageHolds"
import { updates } from "../updates/updates"
import type { CodeLoading } from "./contract"

/** The release that was given up for a newer one. */
const LEFT_RELEASE = "left-release"

let isRenewing = false

/** The page's first files: their names change with every release. */
const getOwnFiles = () =>
  [...document.body.querySelectorAll("script[src^='/_expo/'], link[href^='/_expo/']")].map(
    (element) => element.getAttribute("src") ?? element.getAttribute("href") ?? "",
  )

const fetchNewestPage = async () => {
  const response = await fetch("/", { cache: "no-store" })
  return response.ok ? response.text() : undefined
}

/** A cache on the way may go on giving out the old page. Without a memory, the page would load it for ever. */
const leave = (release: string) => {
  try {
    if (sessionStorage.getItem(LEFT_RELEASE) === release) return false
    sessionStorage.setItem(LEFT_RELEASE, release)
    return true
  } catch {
    return false
  }
}

export const codeLoading: CodeLoading = {
  start: () => {
    try {
      // The page has got away from it. Should it come back for a while, it may be left again.
      if (sessionStorage.getItem(LEFT_RELEASE) !== getOwnFiles().join())
        sessionStorage.removeItem(LEFT_RELEASE)
    } catch {
      // Without such a memory, no release is left.
    }
  },

  mend: async () => {
    const newestPage = await fetchNewestPage().catch(() => undefined)
    if (isRenewing) return "renewing"
    if (newestPage === undefined) return "connection"

    const files = getOwnFiles()
    if (files.every((file) => newestPage.includes(file))) return "missing"
    if (isPageHeld()) return "outdated"
    if (!leave(files.join())) return "missing"

    isRenewing = true
    void updates.restart()
    return "renewing"
  },

  renew: () => {
    if (isPageHeld()) holdForReload()
    void updates.restart()
  },
}
