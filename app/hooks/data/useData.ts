import { useCallback, useEffect, useMemo, useRef, useState } from "react"

import { useStores } from "@/models/root-store/RootStoreIndex"
import { Time } from "@/utils/Time"
import { logger } from "@/utils/logger/LoggerIndex"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useInterval } from "@/utils/useInterval"
import { useLostConnection } from "@/utils/useLostConnection"
import { useSyncedRef } from "@/utils/useSyncedRef"

import { isEmpty } from "./isEmpty"
import { useStaleness } from "./useStaleness"

export type DataOptions<Keys, Data> = {
  /** Fetches the data into its store, and ends when the store has them. */
  fetcher?: (keys: Keys) => Promise<unknown>
  /** What the data are found by. Another key, or another list of keys, is fetched anew. */
  dataKeys?: Keys
  /** Reads the data out of their store. */
  getter?: (keys: Keys) => Data
  /** The state of the store's operation. When it changes, the data are read again. */
  status?: unknown
  /** Waits before the first fetch. */
  delay?: number
  disableFetching?: boolean
  disableRefreshOnFocus?: boolean
  disableRefreshOnInterval?: boolean
  refreshInterval?: number
  /** How old the data get before a return to the screen refreshes them. With 0, every return does. */
  refreshOnFocusInterval?: number
  /** Whether fetches show as loading. Without it, they do while there is nothing to show. */
  useLoadingState?: boolean
}

/** How a screen loads data and keeps them fresh. They live in the stores: this decides when to fetch. */
export const useData = <Keys, Data = undefined>({
  fetcher,
  dataKeys,
  getter,
  status,
  delay = 0,
  disableFetching = false,
  disableRefreshOnFocus = false,
  disableRefreshOnInterval = false,
  refreshInterval = 5 * Time.MINUTE,
  refreshOnFocusInterval = 2 * Time.MINUTE,
  ...options
}: DataOptions<Keys, Data>) => {
  const rootStore = useStores()
  const isConnectionLost = useLostConnection()

  const data = useMemo(() => (getter && dataKeys ? getter(dataKeys) : undefined), [getter, dataKeys, status])
  const showsLoading = options.useLoadingState ?? (getter !== undefined && isEmpty(data))
  const latestShowsLoading = useSyncedRef(showsLoading)
  const [loading, setLoading] = useState(showsLoading)

  const getData = useCallback(
    async (isSilent = false) => {
      if (!fetcher || isConnectionLost || disableFetching) return
      if (!isSilent && latestShowsLoading.current) setLoading(true)
      try {
        await fetcher(dataKeys as Keys)
      } catch (error) {
        logger.error(error)
      }
      setLoading(false)
    },
    [fetcher, dataKeys, isConnectionLost, disableFetching, latestShowsLoading],
  )
  const latestGetData = useSyncedRef(getData)

  const isFirstFetch = useRef(true)
  useEffect(() => {
    isFirstFetch.current = true
  }, [dataKeys])

  const hasFetcher = fetcher !== undefined
  useEffect(() => {
    if (!hasFetcher || !isFirstFetch.current) return
    const fetchFirst = () => {
      isFirstFetch.current = false
      void latestGetData.current()
    }
    if (delay <= 0) return fetchFirst()
    const timer = setTimeout(fetchFirst, delay)
    return () => clearTimeout(timer)
  }, [hasFetcher, dataKeys])

  const takeStaleness = useStaleness(refreshOnFocusInterval)
  useFocusEvent(() => {
    if (disableRefreshOnFocus || !takeStaleness()) return
    void getData(true)
    logger.debug("refresh on focus with", refreshOnFocusInterval, "ms interval")
  })

  useInterval(refreshInterval, () => {
    if (disableRefreshOnInterval || rootStore.circuitBreakerActive) return
    void getData(true)
    logger.debug("refresh with", refreshInterval, "ms interval")
  })

  const wasConnectionLost = useRef(isConnectionLost)
  useEffect(() => {
    if (wasConnectionLost.current && !isConnectionLost) {
      void latestGetData.current()
      logger.debug("refresh on reconnection")
    }
    wasConnectionLost.current = isConnectionLost
  }, [isConnectionLost])

  return { data, loading, getData }
}
