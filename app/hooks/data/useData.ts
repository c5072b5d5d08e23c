import { useCallback, useEffect, useMemo, useRef, useState } from "react"

import type { OperationStatus, PageOutcome, RequestOutcome } from "@/models/helpers/status"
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
  /** Fetches the data into its store, and ends when the store has them. It may tell how that went. */
  fetcher?: (keys: Keys) => Promise<unknown>
  /** What the data are found by. Another key, or another list of keys, is fetched anew. */
  dataKeys?: Keys
  /** Reads the data out of their store. */
  getter?: (keys: Keys) => Data
  /** The state of the store's operation. When it changes, the data are read again. */
  status?: OperationStatus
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

const isOutcome = (value: unknown): value is RequestOutcome => value === "done" || value === "error"

/** How the caller of an entity's hook may change its loading. */
export type LoadingOptions = Omit<DataOptions<string, unknown>, "fetcher" | "dataKeys" | "getter" | "status">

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

  // The store's status is that of all its records: it may say "done" before and after a fetch.
  const [fetchCount, setFetchCount] = useState(0)
  const data = useMemo(
    () => (getter && dataKeys ? getter(dataKeys) : undefined),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the stores hold other data after a fetch
    [getter, dataKeys, status, fetchCount],
  )
  const showsLoading = options.useLoadingState ?? (getter !== undefined && isEmpty(data))
  const latestShowsLoading = useSyncedRef(showsLoading)
  const [loading, setLoading] = useState(showsLoading)

  const [latestFetch, setLatestFetch] = useState<{ keys?: Keys; status?: OperationStatus }>()
  const fetchId = useRef(0)
  const latestKeys = useSyncedRef(dataKeys)

  const getData = useCallback(
    async (isSilent = false): Promise<PageOutcome> => {
      if (!fetcher || isConnectionLost || disableFetching) return undefined
      if (!isSilent && latestShowsLoading.current) setLoading(true)
      const id = ++fetchId.current
      setLatestFetch({ keys: dataKeys, status: "pending" })
      let outcome: PageOutcome
      try {
        const result = await fetcher(dataKeys as Keys)
        outcome = isOutcome(result) ? result : undefined
      } catch (error) {
        outcome = "error"
        logger.error(error)
      }
      setFetchCount((count) => count + 1)
      if (latestKeys.current === dataKeys) setLoading(false)
      if (id === fetchId.current) setLatestFetch({ keys: dataKeys, status: outcome })
      return outcome
    },
    [fetcher, dataKeys, isConnectionLost, disableFetching, latestShowsLoading, latestKeys],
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
  }, [hasFetcher, dataKeys, delay, latestGetData])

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
  }, [isConnectionLost, latestGetData])

  const isFetched = latestFetch !== undefined && latestFetch.keys === dataKeys
  const ownStatus = isFetched ? latestFetch.status : fetcher && !disableFetching ? "pending" : undefined

  return {
    data,
    loading,
    getData,
    /** How the screen's own data stand, whatever other records of the store do. */
    status: ownStatus ?? status ?? "idle",
  }
}
