import { useViewEvent } from "@/utils/records/useViewEvent"

import { recordView, type ViewMetadata } from "./recordView"

/** Records the view of a screen or module: once when all conditions first hold, then at each return to it. */
export const useViewLogger = (
  name: string,
  targetKey?: string,
  metadata?: ViewMetadata,
  conditions: unknown[] = [],
) => useViewEvent((trigger) => recordView(trigger, name, targetKey, metadata), conditions)
