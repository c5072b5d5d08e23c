import { updates } from "@/platform/updates/updates"
import { logger } from "@/utils/logger/logger"

export const checkForUpdate = async () => {
  try {
    const { reason } = await updates.check()
    if (reason) logger.warn(`No ota update available with reason: ${reason}`)
  } catch (error) {
    logger.error(error, "Error on ota update check")
  }
}

/** Tells whether the update is now on the device. */
export const downloadUpdate = async () => {
  try {
    await updates.fetch()
    return true
  } catch (error) {
    logger.error(error, "Error on ota update download")
    return false
  }
}

/** Starts the app again on the downloaded update. */
export const runUpdate = async () => {
  try {
    await updates.restartOnNewest()
  } catch (error) {
    logger.error(error, "Error on ota update reload")
    throw error
  }
}
