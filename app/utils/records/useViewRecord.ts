import { logger } from "@/utils/logger/logger"
import type { RecordParams } from "@/utils/logger/event-record/RecordParams"

import { useRecordContext } from "./useRecordContext"
import { useViewEvent } from "./useViewEvent"

/** Records an impression each time that something counts as seen, from when its record is there. */
export const useViewRecord = (record?: RecordParams | null, conditions: unknown[] = []) => {
  const context = useRecordContext()
  useViewEvent(() => {
    if (record) void logger.record({ context, action: "view", ...record })
  }, [record, ...conditions])
}
