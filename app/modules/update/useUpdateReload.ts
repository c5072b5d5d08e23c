import { useState } from "react"

import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/logger"

import { downloadUpdate, runUpdate } from "./updateActions"

type ReloadState = "idle" | "pending" | "error" | "cancelled"

/** Reloads the app onto an update when the user asks for it. */
export const useUpdateReload = () => {
  const [reloadState, setReloadState] = useState<ReloadState>("idle")

  /** Once the user has cancelled, what becomes of a reload shows no more. */
  const advance = (next: ReloadState) =>
    setReloadState((current) => (current === "cancelled" ? current : next))

  const reload = async () => {
    try {
      await runUpdate()
      return true
    } catch (error) {
      logger.error(error, "Error running ota update")
      return false
    }
  }

  const updateBundle = async () => {
    // A quick reload shows no spinner.
    const spinner = setTimeout(() => advance("pending"), Time.SECOND / 2)
    if (await reload()) return
    clearTimeout(spinner)
    advance("error")
  }

  const downloadAndReload = async () => {
    advance("pending")
    const isReloading = (await downloadUpdate()) && (await reload())
    if (!isReloading) advance("idle")
  }

  const cancelUpdate = () => setReloadState("cancelled")

  return { reloadState, updateBundle, downloadAndReload, cancelUpdate }
}
