import { save } from "@/platform/keyValueStore/keyValueStore"
import { logger } from "@/utils/logger/LoggerIndex"

/** Writes states under one key, one write at a time. States that come during a write make way for the newest. */
export const createSaver = (key: string) => {
  let newest: unknown
  let isQueued = false
  let lastWrite = Promise.resolve()

  const write = (state: unknown) => {
    newest = state
    if (isQueued) return

    isQueued = true
    lastWrite = lastWrite
      .catch(() => undefined)
      .then(() => {
        isQueued = false
        return save(key, newest)
      })
    lastWrite.catch((error) => logger.error(error, "Could not save the state"))
  }

  /** Ends when the newest state is on the device. A failed write is tried once more. */
  const flush = () =>
    lastWrite.catch(() => {
      write(newest)
      return lastWrite
    })

  return { write, flush }
}
