import { Time } from "@/utils/Time"

import { holdForReload, isPageHeld } from "../pageHold/pageHolds"
import { updates } from "../updates/updates"
import type { CodeLoading } from "./contract"

/** The release that was given up for a newer one, until that runs. */
const LEFT_RELEASE = "left-release"
/** How often the page has renewed itself, until it has run for a minute. */
const RENEWALS = "renewals"
const MOST_RENEWALS = 3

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

/** Some browsers have no memory for a page. */
const withMemory = <Result>(run: (memory: Storage) => Result): Result | undefined => {
  try {
    return run(sessionStorage)
  } catch {
    return undefined
  }
}

/**
 * A cache on the way may go on giving out the old page, or two servers different ones in turn. Without a memory, the page
 * would load them for ever.
 */
const leave = (release: string) =>
  withMemory((memory) => {
    const renewals = Number(memory.getItem(RENEWALS))
    if (memory.getItem(LEFT_RELEASE) === release || renewals === MOST_RENEWALS) return false
    memory.setItem(LEFT_RELEASE, release)
    memory.setItem(RENEWALS, String(renewals + 1))
    return true
  })

export const codeLoading: CodeLoading = {
  start: () => {
    withMemory((memory) => {
      // The page has got away from it. Should it come back, it may be left again.
      if (memory.getItem(LEFT_RELEASE) !== getOwnFiles().join()) memory.removeItem(LEFT_RELEASE)
    })
    setTimeout(() => withMemory((memory) => memory.removeItem(RENEWALS)), Time.MINUTE)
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
