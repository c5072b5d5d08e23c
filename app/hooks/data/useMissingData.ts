import { useData } from "./useData"

/**
 * Fetches those of the listed records that their store lacks, as with a list that a link or a notification names.
 * Tells how the list stands.
 */
export const useMissingData = (
  keys: readonly string[],
  getHeld: (key: string) => unknown,
  fetchMissing: (keys: string[]) => Promise<unknown>,
) => {
  const isMissing = (key: string) => !getHeld(key)
  const isComplete = !keys.some(isMissing)
  const { status } = useData({
    fetcher: (all: readonly string[]) => fetchMissing(all.filter(isMissing)),
    dataKeys: keys,
    disableFetching: isComplete,
  })
  return isComplete ? "done" : status
}
