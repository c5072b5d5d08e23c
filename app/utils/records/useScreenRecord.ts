import type { RecordParams } from "@/utils/logger/event-record/RecordParams"

import { buildContext } from "./buildContext"
import { useViewRecord } from "./useViewRecord"

/** Records the views of a screen, named by one or several codes. */
export const useScreenRecord = (
  name: string | string[],
  record?: RecordParams | null,
  conditions?: unknown[],
) => useViewRecord({ element: buildContext(...[name].flat()), ...record }, conditions)
