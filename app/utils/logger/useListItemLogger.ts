import { useFocusEvent } from "@/utils/records/useFocusEvent"

import { recordView, type ViewMetadata } from "./recordView"

/** Records each further view of a list's item. Its first view is for the list to record. */
export const useListItemLogger = (
  name: string,
  targetKey?: string,
  metadata?: ViewMetadata,
  conditions: unknown[] = [],
) => useFocusEvent((trigger) => recordView(trigger, name, targetKey, metadata), conditions)
