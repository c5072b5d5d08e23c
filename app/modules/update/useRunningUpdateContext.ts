/*
 * Puts the details of the running update into the logger's context, and again whenever one of them
 * changes.
 */
import { useEffect } from "react"

import type { UpdatesState } from "@/platform/updates/contract"
import { logger } from "@/utils/logger/logger"

/** Lets crash reports tell which update was running. */
export const useRunningUpdateContext = (running: UpdatesState["currentlyRunning"]) => {
  const { updateId, runtimeVersion, channel, isEmbeddedLaunch, isEmergencyLaunch } = running
  // Dates compare by identity in the dependency list, their texts by value, so an equal date in a
  // new object doesn't set the context again.
  const createdAt = running.createdAt?.toISOString()

  useEffect(() => {
    logger.setContext("remote_update", {
      update_id: updateId,
      created_at: createdAt,
      runtime_version: runtimeVersion,
      channel,
      is_embedded_launch: isEmbeddedLaunch,
      is_emergency_launch: isEmergencyLaunch,
    })
  }, [updateId, createdAt, runtimeVersion, channel, isEmbeddedLaunch, isEmergencyLaunch])
}
