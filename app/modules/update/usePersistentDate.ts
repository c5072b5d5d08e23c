import { useEffect, useState } from "react"

import { load, save } from "@/platform/keyValueStore/keyValueStore"
import { logger } from "@/utils/logger/logger"

const KEY = "@lastUpdateCheckDate"

const readDate = async () => {
  const stored = await load(KEY)
  const date = typeof stored === "string" ? new Date(stored) : undefined
  return date && !Number.isNaN(date.getTime()) ? date : undefined
}

/** The later of the reported date and the stored one, which outlives restarts. */
export const usePersistentDate = (reportedDate?: Date): Date | undefined => {
  const [date, setDate] = useState<Date>()
  const [hasRead, setHasRead] = useState(false)

  useEffect(() => {
    readDate()
      .then(setDate)
      .catch((error) => logger.error(error, "Error on reading the last update check"))
      .finally(() => setHasRead(true))
  }, [])

  useEffect(() => {
    // Before the stored date is known, writing could lose a later one.
    if (!hasRead || !reportedDate || (date && date >= reportedDate)) return

    save(KEY, reportedDate.toISOString())
      .catch((error) => logger.error(error, "Error on storing the last update check"))
      .finally(() => setDate(reportedDate))
  }, [hasRead, reportedDate, date])

  return date
}
