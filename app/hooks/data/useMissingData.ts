import { compareStructural } from "mobx"
import { useState } from "react"

import { useData } from "./useData"

/**
 * Fetches those of the listed records that their store lacks, as with a list that a link or a notification names.
 * Tells how the list stands, and gives a way to try again after a failure.
 */
export const useMissingData = (
  keys: readonly string[],
  getHeld: (key: string) => unknown,
  fetchMissing: (keys: string[]) => Promise<unknown>,
) => {
  // A link's list comes anew whenever the browser's address is read.
  const [dataKeys, setDataKeys] = useState(keys)
  if (!compareStructural(dataKeys, keys)) setDataKeys(keys)

  const isMissing = (key: string) => !getHeld(key)
  const isComplete = !keys.some(isMissing)
  const { getData, status } = useData({
    fetcher: (all: readonly string[]) => fetchMissing(all.filter(isMissing)),
    dataKeys,
    disableFetching: isComplete,
  })
  const retry = status === "error" ? () => void getData() : undefined
  return isComplete ? { status: "done" as const } : { status, retry }
}
