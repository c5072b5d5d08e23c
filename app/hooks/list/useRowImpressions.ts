import { useCallback, useRef } from "react"
import type { ViewToken } from "@shopify/flash-list"
import type { RecordImpressionParams } from "@/utils/logger/LoggerIndex"
import { useFocusEvent } from "@/utils/records/useFocusEvent"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useSyncedRef } from "@/utils/useSyncedRef"

type Recorded = { recordImpression: (fields: RecordImpressionParams) => void }

/**
 * Records each card that comes into view, and those in view again at each return to the screen. `getRecorded` gives
 * the entity of a row whose views count.
 */
export const useRowImpressions = <Item>(getRecorded: (item: Item) => Recorded | null | undefined) => {
  const context = useRecordContext()
  const latestGetRecorded = useSyncedRef(getRecorded)
  const recordersInView = useRef(new Map<string, () => void>())
  useFocusEvent(() => recordersInView.current.forEach((record) => record()))

  return useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<Item>[] }) => {
      const before = recordersInView.current
      recordersInView.current = new Map()
      for (const { key, item } of viewableItems) {
        const recorded = latestGetRecorded.current(item)
        if (!recorded) continue
        const record = () => recorded.recordImpression({ element: "crd", context })
        if (!before.has(key)) record()
        recordersInView.current.set(key, record)
      }
    },
    [context, latestGetRecorded],
  )
}
