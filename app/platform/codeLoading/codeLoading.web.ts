import { holdForReload, isPageHeld } from "../pageHold/pageHolds"
import { updates } from "../updates/updates"
import type { CodeLoading } from "./contract"

/** The release that was given up for a newer one. */
const LEFT_RELEASE = "left-release"
/** How long the next one has to run, in milliseconds, before it may be given up as well. */
const TRIAL = 5000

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

/**
 * A cache on the way may go on giving out the old page, or two servers different ones in turn. Without a memory, the page
 * would load them for ever.
 */
const leave = (release: string) => {
  try {
    if (sessionStorage.getItem(LEFT_RELEASE)) return false
    sessionStorage.setItem(LEFT_RELEASE, release)
    return true
  } catch {
    return false
  }
}

/** Once the page has got away from it. Should it come back for a while, it may be left again. */
const forgetLeftRelease = () => {
  try {
    if (isRenewing || sessionStorage.getItem(LEFT_RELEASE) === getOwnFiles().join()) return
    sessionStorage.removeItem(LEFT_RELEASE)
  } catch {
    // Without such a memory, no release is left.
  }
}

export const codeLoading: CodeLoading = {
  start: () => void setTimeout(forgetLeftRelease, TRIAL),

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
