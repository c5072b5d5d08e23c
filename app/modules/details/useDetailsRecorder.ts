import { logger, type RecordParams } from "@/utils/logger/LoggerIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useDetailsSectionContext } from "./DetailsSectionContext"

/** Gives the function that records the opening of a link. */
export const useDetailsRecorder = (target: RecordParams["target"]) => {
  const context = useRecordContext()
  const recordData = useDetailsSectionContext()
  return () => logger.record({ action: "opn", element: "txt_lnk", context, target, ...recordData }, true)
}
